namespace EmberWilds;

/// <summary>Row of the skin workshop.</summary>
public partial class UI_SkinItem : Component;
