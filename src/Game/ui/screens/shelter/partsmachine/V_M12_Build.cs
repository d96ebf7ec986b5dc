/*
 * Shows the parts machine's level, which follows from the player's power rating alone and is never
 * bought. open_m12_build works out the level, compares it with the next one and leaves the
 * claimable stock to ShowStore. Start wires the buttons and registers the card in
 * Registry.ElectronicsWindow.
 */
namespace EmberWilds;

/// <summary>The card of the machine that makes electronic parts daily.</summary>
public partial class V_M12_Build : Component
{
    private const int Thousand = 1000;

    public SceneObject m12_build_main,
        m12_build_close_btn,
        m12_build_get_btn_point;
    public Label m12_build_get_tip_txt,
        cur_level_txt,
        cur_power_txt,
        cur_grow_count_txt_1,
        cur_grow_count_txt_2,
        next_level_txt,
        next_power_txt,
        next_grow_count_txt_1,
        next_grow_count_txt_2;
    public Bar next_power_bar;

    [Count(2)]
    public Image[] part_frames,
        part_icons;

    /// <summary>
    /// Built anew at each use from the same window object and close handler, so opening, closing
    /// and the IsOpen test in BeginDay all concern one window.
    /// </summary>
    private WindowDoor MachineDoor =>
        new(
            m12_build_main,
            m12_build_close_btn_click,
            Door.HidesHud | Door.ClosesOnBackKey,
            Sound: "ui_alert"
        );

    public void open_m12_build()
    {
        if (!MachineDoor.Open())
            return;
        // Whole thousands, rounded down: a rating of 12,900 counts as 12, so a threshold of 13
        // isn't met early.
        int thousands = Registry.Player.PowerRating / Thousand;
        cur_level = PartsOutput.LevelAt(thousands);
        // At the top, next equals cur_level, which keeps ThousandsFor inside its array and marks
        // the top for the text below. Under the first threshold cur_level is 0 and next is 1.
        int next = Math.Min(cur_level + 1, PartsOutput.TopLevel);
        cur_level_txt.Text = $"制造机: {cur_level}级";
        cur_power_txt.Text = $"当前战力:\n{Util.powerToStr(Registry.Player.PowerRating)}";
        cur_grow_count_txt_1.Text = $"每日产出：{cur_level}";
        cur_grow_count_txt_2.Text = ItemSlot.Times(cur_level);
        next_level_txt.Text = next == cur_level ? "已满级" : $"下一级: {next}级";
        next_power_txt.Text = $"需要战力达到:\n{Util.powerToStr(PartsOutput.ThousandsFor(next) * Thousand)}";
        next_grow_count_txt_1.Text = $"每日产出：{next}";
        next_grow_count_txt_2.Text = ItemSlot.Times(next);
        // The cast prevents a whole-number division, which would give 0 until the goal is reached.
        // 30 of 40 thousand fills 0.75; at the top the share may pass 1 and is cut. The bar counts
        // from zero, not from the present level's threshold.
        next_power_bar.Value = Math.Min(1, (float)thousands / PartsOutput.ThousandsFor(next));
        foreach (var (frame, icon) in part_frames.Zip(part_icons))
            ItemSlot.Show(frame, icon, GdeRootUtil.Needed<GDEItemRootData>(Parts));
        // Must come after cur_level is set, since the amount on offer is the level times the days.
        ShowStore();
    }

    public void m12_build_close_btn_click(SceneObject? button) => MachineDoor.Close(button);

    protected override void Start()
    {
        m12_build_close_btn.OnClick(m12_build_close_btn_click);
        m12_build_get_btn.OnClick(m12_build_get_btn_click);
        Registry.ElectronicsWindow = this;
    }
}
