namespace EmberWilds;

/// <summary>Row of a list: crafting.</summary>
public partial class UI_MakeItem : Component
{
    public GDEMakeItemRootData? makeItemBase;
}
