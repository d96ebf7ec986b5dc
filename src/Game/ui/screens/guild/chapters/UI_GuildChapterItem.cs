namespace EmberWilds;

/// <summary>Row of a list: guild chapters.</summary>
public partial class UI_GuildChapterItem : Component
{
    public void init(int idx) => NotBuilt.Yet();
}
