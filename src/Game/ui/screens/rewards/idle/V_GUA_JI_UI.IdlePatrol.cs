/*
 * Draws the followers of the patrol and what it earns per period. updateGrow counts the unlocked
 * followers while it draws them, then IdlePay.Rates turns the player's level and that count into
 * other3_grow and exp_grow. getGuaJiRewardSucc runs updateGrow again before it sizes a haul with
 * these two fields.
 */
namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    private const int FollowerKinds = 3,
        Sacks = 6;
    private static readonly Colour Joined = new(251 / 255f, 1, 0),
        NotJoined = new(0.5f, 0.5f, 0.5f);

    [Count(FollowerKinds)]
    public SceneObject[] gua_ji_f_arr;

    /// <summary>Followers who haven't joined yet are shown as shadows.</summary>
    [Count(FollowerKinds)]
    public Puppet[] gua_ji_f_figure_arr;

    [Count(FollowerKinds)]
    public Label[] gua_ji_f_power_arr;

    /// <summary>The touch area over the third follower. A tap shows how the player can get this follower.</summary>
    public SceneObject gua_ji_f_girl;

    /// <summary>The coins that the patrol earns in <see cref="IdlePay.PeriodMinutes"/>.</summary>
    public int other3_grow;

    public int exp_grow;

    public void updateGrow()
    {
        string level = LangUtil.getStr("等级: ") + Registry.Player.curLevel;
        gua_ji_player_power_1.Text = level;
        gua_ji_player.ShowPlayer();
        int followers = 0;
        // The value of a kind is also its index in the three arrays, so the first three kinds must
        // have the values 0 to 2.
        foreach (var kind in Enum.GetValues<FollowerFight_All_Pb>().Take(FollowerKinds))
        {
            int slot = (int)kind;
            bool isThere = SaveUtil.HasUnlockedFollower($"{kind}");
            followers += isThere ? 1 : 0;
            // Slots 0 and 1 stay visible as silhouettes while locked; slot 2 is hidden until its
            // follower is unlocked.
            gua_ji_f_arr[slot].Active = isThere || slot < FollowerKinds - 1;
            gua_ji_f_figure_arr[slot].Tint = isThere ? Colour.White : SilhouetteTint;
            gua_ji_f_power_arr[slot].Text = isThere ? level : "尚未获得";
            gua_ji_f_power_arr[slot].Tint = isThere ? Joined : NotJoined;
        }
        (other3_grow, exp_grow) = IdlePay.Rates(Registry.Player.curLevel, followers);
        gua_ji_grow_txt_1.Text = $"+{other3_grow}/{IdlePay.PeriodMinutes}分钟";
        // At the top level the rate gives way to a notice, just as the haul then leaves experience
        // out.
        gua_ji_grow_txt_2.Text = Registry.Player.IsAtTopLevel
            ? "已满级"
            : $"+{exp_grow}/{IdlePay.PeriodMinutes}分钟";
    }

    public void f_girl_click(SceneObject? btn) =>
        Announce.Toast("可在[赛季兑换]中使用赛季点数兑换获得", seconds: 3);
}
