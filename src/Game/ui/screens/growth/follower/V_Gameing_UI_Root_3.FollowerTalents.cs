/*
 * Lists the talents of the follower in view, two to a row, and shows the details of the one that
 * was clicked. The details panel replaces a hint, which returns when the panel closes. The chosen
 * cell is kept in Registry.ChosenFollowerTalent, and the use button acts on that cell.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject uiFollowerTalentGrid,
        followerTalentItemPb,
        followerTalentInfoMain,
        followerTalentHint;
    public Grid followerTalentGrid;
    public Image followerTalentInfoIcon;
    public Label followerTalentInfoName,
        followerTalentInfoDesc,
        followerTalentInfoTip;

    public Button followerTalentInfoUseBtn;
    public Button followerTalentInfoCloseBtn;

    /// <summary>
    /// Built at the first read and then kept.
    /// </summary>
    private RowList<UI_FollowerTalentItem> FollowerTalentRows =>
        field ??= new(followerTalentItemPb, followerTalentGrid, shown: []);
    private WindowDoor FollowerTalentDoor =>
        new(followerTalentInfoMain, followerTalentInfoCloseBtnClick, Door.ClosesOnBackKey);

    public void updateFollowerTalentInfo()
    {
        if (!FollowerDoor.IsOpen)
            return;
        // Six talents make three rows. The count must be even, because each row reads both pair[0]
        // and pair[1].
        var pairs = FollowerInView.Talents.allTalentList.Chunk(2);
        FollowerTalentRows.Fill(pairs, (row, pair) => row.init(pair[0], pair[1]));
    }

    public void showFollowerTalentInfo(UI_FollowerTalentItem cell)
    {
        FollowerTalentDoor.Open();
        followerTalentHint.Active = false;
        var talent = cell.Shown.Record;
        followerTalentInfoIcon.Art = UI_TalentItem.IconOf(talent.imgId);
        followerTalentInfoName.Text = talent.name;
        followerTalentInfoDesc.Text = talent.desc;
        followerTalentInfoUseBtn.Object.Active = cell.MayPick;
        // The first match wins. A row with a pick must be handled before the level test, or it
        // would be told to enable the tier above.
        followerTalentInfoTip.Text = cell switch
        {
            { MayPick: true } => "",
            { Pick: { } pick } => LangUtil.getStr(pick == cell.curClick ? "已开启" : "未开启"),
            { hasLevelOk: true } => LangUtil.getStr("需要先启用上层天赋"),
            _ => LangUtil.getStr("追随者等级达到{0}级解锁", $"{cell.UnlockLevel}"),
        };
    }

    public void followerTalentInfoUseBtnClick(SceneObject? btn) => Registry.ChosenFollowerTalent?.useThisOne();

    /// <summary>
    /// Also called when the whole sheet closes. The hint always returns, but the highlight is
    /// removed only if the panel was really open.
    /// </summary>
    public void followerTalentInfoCloseBtnClick(SceneObject? btn = null)
    {
        followerTalentHint.Active = true;
        if (FollowerTalentDoor.Close(btn))
            Registry.ChosenFollowerTalent?.hideChooseBg();
    }
}
