namespace EmberWilds;

/// <summary>Row of the skin workshop.</summary>
public partial class UI_SkinItem : Component
{
    public void buySkinSucc() => NotBuilt.Yet();

    public void makeSkinSucc(bool isFree) => NotBuilt.Yet();
}
