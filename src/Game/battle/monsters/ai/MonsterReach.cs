using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

/// <summary>From how far a monster begins an attack.</summary>
public static class MonsterReach
{
    /// <summary>The entry of an attack order that is no skill.</summary>
    public const string PlainAttack = "atk";

    /// <summary>A plain attack, too: whoever is hit works out the damage, as with ordinary monsters.</summary>
    public const string OrdinaryAttack = "atk_n";

    private const float Summoning = 3.2f,
        RangedBoss = 3;

    public static float OfNextAttack(V_Monster monster)
    {
        var kind = monster.prefab_Name;
        if (kind == Kind.flower)
            return monster.isBoss() ? 6 : 4;
        if (!monster.HasAttackOrder)
        {
            bool willSummon = monster is { Special: MonsterSpecial.Summons, is_spawn_for_sp: false };
            return willSummon ? Summoning : monster.monsterSpRoot!.attack_range;
        }
        if (kind == Kind.fort)
            return 11;
        string entry = monster.getCurAttackOrderStr_type();
        bool isWounded = monster.monsterObj.curHp * 2 < monster.monsterObj.maxHp;
        return OfSharedSkill(entry, isWounded) ?? OfOwnAttack(monster, entry);
    }

    /// <summary>How far its swing or its jet goes.</summary>
    public static float OfPlainAttack(V_Monster monster) => OfOwnAttack(monster, PlainAttack);

    /// <summary>Null for what only one boss can do.</summary>
    public static float? OfSharedSkill(string entry, bool isWounded) =>
        entry switch
        {
            "skill113" or "skill126" => 5,
            "skill101" or "skill103" or "skill110" or "skill111" or "skill115" or "skill117" => 3,
            "skill122" or "skill123" or "skill127" or "skill1271" or "skill128" => 3,
            "skill102" or "skill104" or "skill106" or "skill118" or "skill119" => 2.5f,
            "skill120" or "skill121" or "skill124" or "skill125" => 2.5f,
            "skill105" => isWounded ? 3 : 0.8f,
            "skill107" => 1.3f,
            "skill108" or "skill109" or "skill112" => 1.5f,
            _ => null,
        };

    public static float OfBigBoss(Kind kind, string entry) =>
        (kind, entry) switch
        {
            (Kind.boss1, "skill4") => 6.5f,
            (Kind.boss2 or Kind.boss6, "skill2") => 7,
            (Kind.boss4, "skill8" or "skill9") => 3,
            (Kind.boss6, "skill201") => 4,
            (Kind.boss7, "skill10") => 7,
            (Kind.boss7, "skill11" or "skill12") => 3,
            (Kind.boss8, "skill16" or "skill18") => 5,
            (Kind.boss8, "skill17") => 3,
            (Kind.boss9, "skill14" or "skill15") => 3,
            (Kind.boss11, "skill201") => 7,
            (Kind.boss11, "skill23" or "skill24" or "skill25") => 3,
            (Kind.boss1 or Kind.boss2 or Kind.boss4 or Kind.boss6, _) => 1.5f,
            (Kind.boss7 or Kind.boss8 or Kind.boss11, _) => 1.3f,
            (Kind.boss3, _) => 1.1f,
            (Kind.boss5, _) => 0.9f,
            (Kind.boss9, _) => 2.5f,
            _ => 1,
        };

    private static float OfOwnAttack(V_Monster monster, string entry)
    {
        if (monster.isBoss() && monster.attackType == V_Monster.Ranged)
            return RangedBoss;
        return monster.isBigBoss() ? OfBigBoss(monster.prefab_Name, entry) : monster.monsterSpRoot!.attack_range;
    }
}
