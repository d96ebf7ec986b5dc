using System.Globalization;

namespace EmberWilds;

/// <summary>A live monster or boss: its health and shield, attack and rates, order of attacks, drops and buffs.</summary>
public partial class MonsterObj
{
    public GDEMonsterRootData baseData;

    public ref GDEMonsterRootData Record => ref baseData;

    public GDEBossRootData? bossBaseData;
    public string data_key;

    /// <summary>The boss's key; "null" for an ordinary monster.</summary>
    public string boss_key = Noted.Null;

    public string dropKey,
        speicalDropKey;

    public DropSerObj? dropSerObj;

    public long curHp,
        maxHp,
        curBlockHp,
        maxBlockHp;

    public int curAtk;

    public float curDeCrtical,
        curMingZhong,
        curShanbi,
        curCrtical;

    /// <summary>How much the monster lowers the chance of critical hits on it.</summary>
    public ref float CriticalResistance => ref curDeCrtical;

    public ref float HitRate => ref curMingZhong;

    public ref float DodgeRate => ref curShanbi;

    /// <summary>The share of damage that the monster's defence takes away.</summary>
    public float curDefRate;

    public bool isLowAtk;
    public List<BuffObj> buffList = [];

    /// <summary>
    /// The boss's attacks in their order, each "SKILL,VALUE". The value is the share of the player's full health that the attack takes; for
    /// a summon, it names the monsters that come.
    /// </summary>
    public string[] bossAttackOrderArr = [];

    /// <param name="key">"lv_" and the monster's level.</param>
    /// <param name="monsterType">A <see cref="MonsterType"/>.</param>
    public MonsterObj(
        string key,
        int monsterType,
        string bossKey,
        string dropKey,
        string specialDropKey = Noted.Null
    )
    {
        Record =
            GdeRootUtil.getRootData<GDEMonsterRootData>(key)
            ?? throw new KeyNotFoundException("no monster level " + key);
        (data_key, this.dropKey, speicalDropKey) = (key, dropKey, specialDropKey);
        (string health, curAtk) = monsterType switch
        {
            MonsterType.Ordinary when Registry.IsInChapter => (Record.hp_map, Record.atk_map),
            MonsterType.Spawned when Registry.IsInChapter => (
                Record.hp_1,
                Math.Min(Record.atk_1, Record.atk_map) // spawned monsters hit no harder than ordinary ones
            ),
            MonsterType.Ordinary when Registry.IsInMechBattle => (Record.hp_1, Record.atk_map),
            MonsterType.Ordinary
            or MonsterType.Spawned when Registry.IsInHuntingContest || Registry.IsInMutantFight => (
                Record.hp_1,
                Math.Max(Record.atk_1, RowOfPlayersLevel.atk_hunt)
            ),
            MonsterType.Ordinary or MonsterType.Spawned => (Record.hp_1, Record.atk_1),
            MonsterType.BigBoss when Registry.IsInWorldBossFight => (
                Record.hp_8,
                RowOfPlayersLevel.atk_world_boss
            ),
            MonsterType.BigBoss => (Record.hp_8, Record.atk_8),
            MonsterType.LittleBoss => (Record.hp_9, Registry.IsInChapter ? Record.atk_9_map : Record.atk_9),
            _ => ("0", 0),
        };
        maxHp = long.Parse(health, CultureInfo.InvariantCulture);
        (DodgeRate, HitRate, curCrtical, CriticalResistance) = (
            Record.shanbiRate,
            Record.mingzhongRate,
            Record.crticalRate,
            Record.deCrticalRate
        );
        if (Registry.IsInSurvival)
        {
            var strength = SurvivalStrength.On(Registry.SurvivalIsland);
            maxHp = (long)(maxHp * strength.Health);
            curAtk = (int)(curAtk * strength.Attack);
            DodgeRate *= strength.Attack;
        }
        curHp = maxHp;
        if (Build_Set.is_open_log)
            Log.Note($" 怪物等级 = {key} 怪物攻击：{curAtk} 怪物生命:{maxHp}");
        if (bossKey != Noted.Null)
            BecomeBoss(bossKey);
        ChooseDrop(bossKey);
    }

    /// <summary>The row of the player's own level. Hunts, mutants and the world boss use it.</summary>
    private static GDEMonsterRootData RowOfPlayersLevel =>
        GdeRootUtil.Needed<GDEMonsterRootData>("lv_" + Registry.Player.curLevel);

    private void BecomeBoss(string key)
    {
        boss_key = key;
        bossBaseData =
            GdeRootUtil.getRootData<GDEBossRootData>(key) ?? throw new KeyNotFoundException("no boss " + key);
        RenewShield();
        blockStepArr = bossBaseData.block_appear_str.Split('|');
        bossAttackOrderArr = bossBaseData.attack_order.Split('|');
    }

    private void ChooseDrop(string key)
    {
        if (key.Contains("little_boss_du_jiao_shou"))
        {
            if (Registry.IsInRainbow)
                dropKey = "drop_tang_guo";
            else
                speicalDropKey = $"{ItemKey.Candy},1|{ItemKey.Candy},1";
        }
        else if (key.Contains("little_boss_bigmen"))
        {
            if (Registry.IsBreakingUpMeeting)
                speicalDropKey = $"{ItemKey.ExchangeTicket},1|{ItemKey.ExchangeTicket},1";
        }
        else if (Registry.IsInGuildChapter && key.Contains("little_boss_"))
            dropKey = "guild_chapter_boss";
        else if (Registry.IsInSurvival && key.Contains("boss"))
            dropKey = "gb_little_boss";
    }

    /// <summary>Returns the health that is left.</summary>
    /// <param name="damageType">A <see cref="HitKind"/>.</param>
    /// <param name="damageObj">Not used.</param>
    public long changeHp(long amount, int damageType, DamageObj? damageObj = null)
    {
        if (amount > 0)
            curHp = Math.Min(curHp + amount, maxHp);
        if (amount < 0)
        {
            curHp = damageType switch
            {
                HitKind.Finishing => 0,
                HitKind.LeavesOneHealth => 1,
                _ => Math.Max(0, curHp + amount),
            };
        }
        return curHp;
    }

    /// <summary>The first turn is 0.</summary>
    public string getCurAttackOrderStr_type(int turn) => AttackAt(turn)[0];

    /// <summary>See <see cref="bossAttackOrderArr"/>.</summary>
    public string getCurAttackOrderStr_rate(int turn) => AttackAt(turn)[1];

    /// <summary>After the last attack the order begins anew.</summary>
    private string[] AttackAt(int turn) =>
        bossAttackOrderArr[(turn + bossAttackOrderArr.Length) % bossAttackOrderArr.Length].Split(',');

    public void updateMaxHp(float times) => maxHp = curHp = (long)(maxHp * times);

    public void genDropObj() =>
        dropSerObj = new DropSerObj(dropKey, Registry.Player.getCurDifficult(), speicalDropKey);

    /// <summary>
    /// If the monster already has a buff of this kind, that buff begins anew, and the result is false.
    /// </summary>
    public bool addBuff(BuffObj buff)
    {
        foreach (var existing in buffList)
        {
            if (existing.Record.sub_type != buff.Record.sub_type)
                continue;
            existing.Restart();
            existing.ValueFromSource = buff.ValueFromSource;
            if (existing.Record.type_sub_level < buff.Record.type_sub_level)
                existing.Record = buff.Record;
            return false;
        }
        buff.LengthenIfHarmful();
        buffList.Add(buff);
        return true;
    }

    public void delBuff(BuffObj buff) => buffList.Remove(buff);
}
