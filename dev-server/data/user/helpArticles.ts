// The articles of the help pages. Their ids are below 800, where the system notices begin.
export interface HelpArticle {
  id: number
  /** The category's name, by which the app sorts the article into a tab. */
  sub_cate_text: string
  title: string
  content: string
}

export const helpArticles: HelpArticle[] = [
  {
    id: 601,
    sub_cate_text: 'よくある質問',
    title: '表示する言語を変えるには？',
    content: 'マイページの「設定」から「言語」を開き、7つの言語から選んでください。',
  },
]
