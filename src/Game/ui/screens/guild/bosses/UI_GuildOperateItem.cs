/*
 * Draws one boss in the list and leads to his battle window. Init stores the boss and updateUI
 * draws what stays the same; the window's clock then calls updateTime once a second for the health
 * and the time left. The row holds the same object as the window's list and the battle window, so
 * a status or health changed in one place is seen in the others. A click fetches the boss's
 * present state before the battle window opens.
 */
namespace EmberWilds;

/// <summary>The row of a boss in the guild's list.</summary>
public sealed class UI_GuildOperateItem : Component
{
    public Image gift_item_rarity,
        gift_item_icon;
    public Label boss_name_txt,
        boss_finder_name_txt,
        boss_killer_or_hp_txt,
        kill_info_txt;
    public Button boss_challenge_btn,
        boss_kill_view_btn;
    public SceneObject obj_kill_info;
    public Puppet machine;
    public Bar health;

    public GuildOperateBoss? data;

    private static readonly Colour Wrecked = Colour.FromBytes(110, 98, 130);

    private static V_Guild_Operate_UI Window => Registry.GuildWindows.GuildBossWindow;

    public void Init(GuildOperateBoss boss)
    {
        data = boss;
        updateUI();
    }

    /// <summary>
    /// A row without a boss counts as fled, so the window's clock hides it instead of counting it
    /// down.
    /// </summary>
    public int GetStatus() => data?.status ?? GuildOperateBoss.Fled;

    public void updateUI()
    {
        // Both must be set: the window passes only bosses from Listed, which drops those without
        // data.
        var (boss, kind) = (data!, data!.data!);
        gift_item_rarity.Art = ItemPictures.BagFrame(kind.rarity);
        gift_item_icon.Art = Portrait(kind.rarity);
        (machine.Kind, machine.Tint) = (
            kind.Figure,
            boss.status == GuildOperateBoss.Beaten ? Wrecked : Colour.White
        );
        health.Value = boss.HealthShare;
        (boss_name_txt.Text, boss_name_txt.Tint) = (
            LangUtil.getStr(kind.name),
            Util.getColor32ByRarity(kind.rarity)
        );
        boss_finder_name_txt.Text = LangUtil.getStr(
            "发现者:{0}",
            ShownName.Of(boss.finderName, otherwise: "神秘组织")
        );
        // For a boss who is open or already tried, this text stands only until the first
        // updateTime, which puts the health and the time left in its place.
        boss_killer_or_hp_txt.Text =
            boss.status == GuildOperateBoss.Beaten
                ? LangUtil.getStr("击败者:{0}", ShownName.Of(boss.killerName, otherwise: "神秘组织"))
                : LangUtil.getStr("已逃跑");
        kill_info_txt.Text = LangUtil.getStr(boss.status == GuildOperateBoss.Beaten ? "已击杀" : "已挑战");
        // Exactly one of the two buttons shows, and both open the same window; that window decides
        // whether the player can enter the fight.
        boss_challenge_btn.Object.Active = boss.status == GuildOperateBoss.Open;
        boss_kill_view_btn.Object.Active = boss.status != GuildOperateBoss.Open;
        obj_kill_info.Active = boss.status is GuildOperateBoss.TriedByPlayer or GuildOperateBoss.Beaten;
        boss_challenge_btn.OnClick(bossView);
        boss_kill_view_btn.OnClick(bossView);
    }

    public void updateTime(DateTime serverTime)
    {
        // Beaten and fled bosses have nothing to count down, so their texts stay as updateUI wrote
        // them.
        if (data is not { status: GuildOperateBoss.Open or GuildOperateBoss.TriedByPlayer } boss)
            return;
        health.Value = boss.HealthShare;
        double left = (boss.FleesAt - serverTime).TotalSeconds;
        string time = left > 0 ? ClacUtil.DurationText(left) : "00:00";
        boss_killer_or_hp_txt.Text =
            $"{LangUtil.getStr("剩余血量:{0}", boss.HealthPercent)}%   {LangUtil.getStr("逃跑时间剩余{0}", time)}";
        // Only marks the boss. The row shows 00:00 until the next tick, when the window's clock
        // finds it fled, hides it and closes the gap.
        if (left <= 0)
            boss.status = GuildOperateBoss.Fled;
    }

    /// <summary>Asks the server first for the boss's present state, since other members go on fighting.</summary>
    public void bossView(SceneObject? btn)
    {
        if (data is not { } boss)
            return;
        MyHttpUtil.getGuildBossInfo(
            boss.IdOnServer,
            reply =>
            {
                // The answer comes later: if the player has closed the list meanwhile, the battle
                // window must not open over whatever he is doing now.
                if (!reply.Has("boss") || !Window.guild_operate_list_main.Active)
                    return;
                var now = reply.GetProperty("boss");
                // Written into the shared boss, so the row's bar follows at its next tick. The
                // status isn't touched here; showOperateBossBattleData corrects it from these
                // numbers.
                boss.bossHP = now.RequiredNumber("remaining_hp");
                boss.TriesLeftToday = now.RequiredInteger("total_times");
                boss.TriesLeftHere = now.RequiredInteger("boss_times");
                Window.openGuildOperateBattleUI(boss);
            }
        );
    }

    /// <summary>A boss's rarity is added to this number to get the number of his portrait.</summary>
    private const int BeforePortraits = 2060;

    /// <summary>
    /// A rarity of 3 gives picture 2063, and 7 gives 2067.
    /// </summary>
    [PictureName]
    private static string Portrait([CheckedWith("3..7")] int rarity) =>
        $"Res_Texture/achieve/{BeforePortraits + rarity}";
}
