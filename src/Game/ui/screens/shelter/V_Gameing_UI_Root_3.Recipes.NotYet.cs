namespace EmberWilds;

// Where the cards of recipes take an item's lines
public partial class V_Gameing_UI_Root_3
{
    public Label[] makePropertyLabelArr = [],
        npcMakerPropertyLabelArr = [];

    public SceneObject? makeLevelIcon,
        npcMakerLevelIcon;

    public Label? makeLevelLabel,
        npcMakerLevelLabel;

    /// <summary>In the bag.</summary>
    public SceneObject box_shop_open_btn;
}
