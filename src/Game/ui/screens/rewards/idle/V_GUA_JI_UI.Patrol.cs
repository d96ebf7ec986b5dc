namespace EmberWilds;

// The log of the patrol, and the little scene that is played for each line
public partial class V_GUA_JI_UI
{
    private const int MostLines = 30,
        LinesOfAbsence = 7,
        HitsOfInfected = 4,
        PercentByPlayer = 50,
        PercentOfFights = 65;
    private const char LineMark = '·';

    private static readonly Colour SilhouetteTint = new(0.07f, 0.05f, 0.12f);
    private static readonly string[] PatrolDeeds =
    [
        "打碎了木箱",
        "打破了油桶",
        "搜索了汽车",
        "打碎了罐子",
        "打开了纸箱",
        "搜索了柜子",
    ];

    public Label gua_ji_battle_txt;
    public PatrolFigure gua_ji_player;
    public Puppet gua_ji_infected;
    public Image gua_ji_found;
    public int curShowLines;

    /// <summary>The number of the player's hits since he last beat an infected.</summary>
    public int pAtkMonsterCount;

    /// <summary>The number of the follower's hits since he last beat an infected.</summary>
    public int fAtkMonsterCount;

    /// <summary>Fills the log with a few lines, as if they had been written while the player was away.</summary>
    private void TellOfAbsence()
    {
        for (int i = curShowLines; i < LinesOfAbsence; i++)
            updateBattle();
    }

    public void updateBattle()
    {
        var follower = Registry.Follower ?? Registry.SecondFollower;
        bool isFollower = follower != null && Util.rndInt(0, 100) >= PercentByPlayer;
        string actor = isFollower ? "追随者" : "你";
        if (Util.rndInt(0, 100) < PercentOfFights)
        {
            long damage = isFollower
                ? DamageUtil.clacFollowerSkill(shareOfAttack: 1, follower!).damage
                : DamageUtil.DamageOfHeroSkill(shareOfAttack: 1).damage;
            bool isBeaten = CountHit(ref isFollower ? ref fAtkMonsterCount : ref pAtkMonsterCount);
            Write($"{actor}攻击感染者，造成{damage}伤害" + (isBeaten ? "，击败了感染者！" : ""));
            PlayHit(isFollower ? follower : null, isBeaten);
        }
        else
        {
            Write(actor + PatrolDeeds[Util.rndInt(0, PatrolDeeds.Length)]);
            Cheer.Bounce(gua_ji_found);
        }
    }

    private static bool CountHit(ref int hits)
    {
        hits = (hits + 1) % HitsOfInfected;
        return hits == 0;
    }

    private void Write(string line)
    {
        string text = $"{LineMark}{line}\n{gua_ji_battle_txt.Text}";
        if (++curShowLines > MostLines)
        {
            curShowLines = MostLines + 1;
            text = text[..text.LastIndexOf(LineMark)];
        }
        gua_ji_battle_txt.Text = text;
    }

    private void PlayHit(FollowerFightObj? follower, bool isBeaten)
    {
        if (follower == null)
            gua_ji_player.Strike();
        else
            gua_ji_f_figure_arr[(int)follower.Who].Act("attack");
        gua_ji_infected.Act(isBeaten ? "dead" : "hurt");
    }
}
