namespace EmberWilds;

/// <summary>Row of a list: chapter select.</summary>
public partial class UI_ChapterItem : Component
{
    public GDEChapterRootData? chapterBase;
}
