/*
 * Fills the arena with monsters once the player has entered the zone, and turns their deaths into
 * points. Each frame refreshes the group ranking if it is due, then, after the start, spawns at
 * most one monster and counts the dead. Registry.ArenaPoints links the two halves: CountKills
 * raises it, and Spawn reads it as the number of kills that sets level and strength. It starts at
 * zero in Awake, so each arena begins easy again.
 */
namespace EmberWilds;

/// <summary>Keeps an arena of the hunting competition full of monsters that grow stronger with every kill.</summary>
public class Map_Arena_monster_wave_1 : PlayerZone
{
    private const int LevelsBelowPlayer = 5,
        KillsALevel = 2;
    private const float GrowthAKill = 0.03f;

    public SceneObject[] spawn_pos_arr = [];
    public int maxCurMonsterCount = 20;
    /// <summary>
    /// Holds the spawned monsters until CountKills finds them dead, so its length is the number
    /// that the cap is compared with.
    /// </summary>
    public List<V_Monster> spawnMonsterTmpArr = [];
    public bool isStart;

    /// <summary>The hunting window's own list, so that the window shows the new score, too.</summary>
    public List<RankDataForOnePlayer>? teamRankListTmp;

    private Beat _spawnBeat = new(realSeconds: 0.1f, firstAfter: 0.05f),
        _boardBeat = new(realSeconds: 1);

    public int curMonsterCount => spawnMonsterTmpArr.Count;

    /// <summary>
    /// Null outside the three arenas; kills still count there, but no status line appears.
    /// </summary>
    private static string? ScoreTitle =>
        Registry.IsInHuntArena ? "狩猎竞技得分: "
        : Registry.IsInMeleeArena ? "近战竞技得分: "
        : Registry.IsInGunArena ? "枪械竞技得分: "
        : null;

    protected override void Awake() => Registry.ArenaPoints = 0;

    protected override void Update()
    {
        if (Registry.IsMapChanging) // the score was sent when the player left, and the display now belongs to the next map
            return;
        if (_boardBeat.Tick(Clock))
            ShowGroup();
        if (!isStart)
            return;
        // The beat is asked first, so it runs on while the arena is full, and the cap merely skips
        // that spawn.
        if (_spawnBeat.Tick(Clock) && curMonsterCount < maxCurMonsterCount)
            Spawn(Registry.ArenaPoints);
        CountKills();
    }

    protected override void PlayerEnters() => isStart = true;

    private static T AnyOf<T>(T[] choices) => choices[Util.rndInt(0, choices.Length)];

    private void Spawn(int kills)
    {
        if (UltimatePool.spawn(AnyOf(Registry.CurrentMap.monsterPbArr), asker: Object.Name) is not { } made)
            return;
        var monster = made.Get<V_Monster>();
        spawnMonsterTmpArr.Add(monster);
        // Integer division raises the level with every second kill: a player of level 30 with 7
        // kills meets 30 + 3 - 5 = 28.
        int level = Registry.Player.curLevel + kills / KillsALevel - LevelsBelowPlayer;
        monster.setMonsterObj(MonsterType.Ordinary, level);
        // Grows in a straight line, not compounded: 10 kills give 1 + 0.03 * 10 = 1.3. The melee
        // arena uses this as the shield's share of health, the other two as a factor for the
        // maximum health.
        float strength = 1 + GrowthAKill * kills;
        if (Registry.IsInMeleeArena)
            Shield(monster, strength);
        else if (Registry.IsInHuntArena || Registry.IsInGunArena)
            monster.Stats.updateMaxHp(times: strength);
        monster.Position = AnyOf(spawn_pos_arr).Position;
        if (Registry.ShowsEffects)
            monster.ShowSummoned();
    }

    private static void Shield(V_Monster monster, float strength)
    {
        monster.Stats.RenewShield(shareOfHealth: strength);
        // The upper bound of rndInt is exclusive, so the + 1 lets purple be drawn, too.
        monster.setLittleBossEffect(Util.rndInt(EliteGlow.Green, EliteGlow.Purple + 1));
        monster.IsShieldUp = true;
        monster.openBlockEffect();
        monster.openHpBar(hasJustCome: true);
        monster.rarityShine?.Object.Active = false;
    }

    private void CountKills()
    {
        // Removes and counts the dead in one pass, so that no monster scores twice and its place
        // is free for the next spawn.
        int kills = spawnMonsterTmpArr.RemoveAll(static monster => monster.isDead);
        if (kills == 0)
            return;
        Registry.ArenaPoints += kills;
        if (ScoreTitle is { } title)
            Registry.Hud.ShowStatusLine(LangUtil.getStr(title) + Registry.ArenaPoints + LangUtil.getStr("分"));
    }

    private void ShowGroup()
    {
        // Adopts the window's list only once it has rows, and keeps that same object from then on;
        // until then there is no ranking to show.
        if (
            teamRankListTmp == null
            && Registry.HuntingContestWindow?.teamRankListTmp is { Count: > 0 } fetched
        )
            teamRankListTmp = fetched;
        if (teamRankListTmp == null)
            return;
        var hunt = Registry.Account.HuntingContest;
        // The player's own row gets the live score before sorting, so his rank is up to date. With
        // 120 points from day one and 35 now, day two shows 155. On other days the fetched value
        // stays.
        if (hunt.DayOfHunt is 1 or 2 && teamRankListTmp.Find(row => row.userid == Registry.UserId) is { } own)
            own.rankValue = Registry.ArenaPoints + (hunt.DayOfHunt == 2 ? hunt.day_1_score : 0);
        GroupBoard.Sort(teamRankListTmp);
        Registry.Hud.ShowModeBoard(
            GroupBoard.Text(teamRankListTmp, Registry.UserId),
            GroupBoard.Lines(teamRankListTmp, Registry.UserId)
        );
    }
}
