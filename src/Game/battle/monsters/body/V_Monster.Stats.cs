using System.Globalization;

namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>Stands in place of a level when the area decides the monster's level.</summary>
    public const int LevelOfArea = 0;

    /// <summary>Whether the traits below stay as the template has them, whatever the kind's profile says.</summary>
    public bool isUseSceneSet;

    /// <summary>Which of the monster's values are high or low for its level.</summary>
    public bool isHighHp,
        isLowHp,
        isHighDeCrtical,
        isHighMingZhong,
        isHighShanbi,
        isHighAtk,
        isLowAtk,
        isHighDef;

    /// <summary>
    /// What the monster does besides striking: a <see cref="MonsterSpecial"/>, or the name of the kind that it releases when it dies.
    /// </summary>
    public string? Special => KindProfile?.attack_sp;

    /// <summary>
    /// The value that belongs to <see cref="Special"/>: a number or the name of a kind; "0" without a profile.
    /// </summary>
    private string SpecialText => KindProfile?.attack_sp_value ?? "0";

    private float SpecialNumber => float.Parse(SpecialText, CultureInfo.InvariantCulture);
    private float HealthShare => (float)Stats.curHp / Stats.maxHp;

    /// <param name="monsterType">The <see cref="MonsterType"/>; 0 for an ordinary monster.</param>
    /// <param name="level">
    /// The monster's level, or <see cref="LevelOfArea"/>.
    /// A number below 0 is added to the player's level.
    /// </param>
    public void setMonsterObj(
        int monsterType,
        int level,
        string bossKey = Noted.Null,
        string specialDropKey = Noted.Null,
        bool actsAtOnce = true,
        bool isInRoom = false,
        bool isOffspring = false,
        bool isOfRaid = false
    )
    {
        this.BossKey = bossKey;
        this.isInRoom = isInRoom;
        this.isSpawnMonster = isOffspring;
        this.StormsShelter = isOfRaid;
        this.ActsByItself = actsAtOnce;

        var player = Registry.Player;
        int map = player.getCurMapId();
        curLevel = MonsterChoices.Level(level, map, player.curLevel, areaLevel: Util.MonsterLevelHere);
        Stats = new MonsterObj(
            "lv_" + curLevel,
            monsterType == 0 ? MonsterType.Ordinary : monsterType,
            MonsterChoices.BossRecord(bossKey, Kind),
            MonsterChoices.DropKey(Registry.AreaRecord, map, IsElite, isBigBoss()),
            specialDropKey
        );
        setSp();
        Stats.setSpecialPro(
            isHighHp,
            isLowHp,
            isHighDeCrtical,
            isHighMingZhong,
            isHighShanbi,
            isHighAtk,
            isLowAtk,
            isHighDef,
            template: (int)Kind
        );
        SwitchMind(actsAtOnce || ai == null);
        if (IsBossOrElite())
            BecomeBoss();
        if (HasBarsInHud)
            Registry.Hud?.NameBoss(Stats.boss_key);
    }

    public void setSp()
    {
        KindProfile ??= GdeRootUtil.getRootData<GDEMonsterSpRootData>(Kind.ToString());
        if (isUseSceneSet || KindProfile is not { } profile)
            return;
        isHighHp |= profile.isHighHp == 1;
        isLowHp |= profile.isLowHp == 1;
        isHighDeCrtical |= profile.isHighDeCrtical == 1;
        isHighMingZhong |= profile.isHighMingZhong == 1;
        isHighShanbi |= profile.isHighShanbi == 1;
        isHighAtk |= profile.isHighAtk == 1;
        isLowAtk |= profile.isLowAtk == 1;
        isHighDef |= profile.isHighDef == 1;
    }

    private void BecomeBoss()
    {
        if (IsElite)
            setLittleBossEffect(Stats.bossBaseData?.rarity ?? EliteGlow.DeepBlue);
        if (HasBarsInHud)
            HideBars();
        _bossPresence ??= Object.Add(new BossPresence());
        EquipSkills();
    }
}
