/*
 * Opens and closes the window that offers three buffs or three debuffs of the ore vein. Awake
 * wires the buttons; openBuffChoose takes the type, opens the window and draws the offers.
 * buffType is shared state: the cards, the texts and the count of tries left depend on it.
 */
namespace EmberWilds;

/// <summary>The window with three modifiers of the ore vein.</summary>
public partial class V_Guild_Buff_UI : Component
{
    private const int Offers = 3,
        ContributionOfBuff = 10;

    public SceneObject buff_choose_main,
        buff_choose_close_btn;

    public Label buff_title_txt,
        buff_choose_tip_txt,
        buff_have_count_txt;

    public BuffType buffType;

    private WindowDoor BuffDoor =>
        new(buff_choose_main, buff_choose_close_btn_click, Door.ClosesOnBackKey, Sound: "ui_alert");

    private int Left => Registry.GuildWindows.Membership.VeinDay.BuffsLeft(buffType);

    protected override void Awake()
    {
        // Slots 0 to 2 become picks 1 to 3; changeBuffStatus subtracts the 1 again.
        buff_choose_btn_arr.OnClickAt(offer => buffChooseBtnClick(offer + 1));
        buff_choose_close_btn.OnClick(buff_choose_close_btn_click);
        WirePick();
    }

    public void openBuffChoose(BuffType type)
    {
        if (Registry.GuildWindows.Membership.selfGuild == null)
        {
            Announce.Toast("尚未加入联盟", seconds: 1);
            return;
        }
        BuffDoor.Open();
        // Must come before the redraw, which reads buffType to generate the offers.
        buffType = type;
        updateGuildMineBuffShow();
    }

    public void buff_choose_close_btn_click(SceneObject? btn) => BuffDoor.Close(btn);

    public void updateRemainTime()
    {
        buff_have_count_txt.Text = LangUtil.getStr("今日剩余{0}次", $"{Left}");
        Registry.GuildWindows.VeinWindow.update_mine_rotpoint_status();
    }
}
