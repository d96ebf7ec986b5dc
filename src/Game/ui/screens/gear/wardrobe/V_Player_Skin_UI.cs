/*
 * Fills the list of skins and wires the buttons of the skin and wing windows, since both halves of
 * the class share one Awake. Opening the list reads the saved skin ids afresh, so the rows aren't
 * updated while it stays open.
 */
namespace EmberWilds;

/// <summary>The wardrobe: the hero's skins and the mech's wings.</summary>
public partial class V_Player_Skin_UI : Component
{
    public SceneObject player_skin_list_main,
        playerSkinItemPb;
    public Grid player_skin_grid;
    public Button player_skin_list_close_btn;
    public List<UI_PlayerSkinItem> uiItemJsList = [];

    [Count(3)]
    public Label[] vacantSigns;

    private WindowDoor SkinDoor =>
        new(player_skin_list_main, player_skin_list_close_btn_click, Door.HidesHud | Door.ClosesOnBackKey);
    private RowList<UI_PlayerSkinItem> SkinRows =>
        field ??= new(playerSkinItemPb, player_skin_grid, uiItemJsList);

    public void openPlayerSkinList(SceneObject? btn = null)
    {
        if (!SkinDoor.Open())
            return;
        // NightShift comes first and needs no saved id; Distinct drops a second one. Ids without
        // item data are removed before they are parsed. With nothing saved, the list is NightShift
        // alone.
        var skins = (SaveUtil.loadAllSkinId() ?? [])
            .Where(id => GdeRootUtil.getRootData<GDEItemRootData>("skin_" + id) != null)
            .Select(int.Parse)
            .Prepend(HeroSkin.NightShift)
            .Distinct()
            .ToList();
        SkinRows.Fill(skins, (row, skin) => row.init(skin));
        // One skin hides the first sign and shows the other two; three or more skins hide them
        // all.
        for (int i = 0; i < vacantSigns.Length; i++)
            vacantSigns[i].Object.Active = i >= skins.Count;
    }

    public void player_skin_list_close_btn_click(SceneObject? btn = null) => SkinDoor.Close(btn);

    protected override void Awake()
    {
        player_skin_list_close_btn.OnClick(player_skin_list_close_btn_click);
        player_wing_list_close_btn.OnClick(player_wing_list_close_btn_click);
        wingListCloseBtn.OnClick(wingListCloseClick);
        wingChooseBtn.OnClick(wingChooseBtnClick);
    }
}
