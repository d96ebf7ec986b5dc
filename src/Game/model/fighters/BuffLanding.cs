namespace EmberWilds;

/// <summary>A fighter whom buffs can hit.</summary>
public interface IBuffTarget
{
    BuffListObj Buffs { get; }

    /// <summary>Over whom numbers float: 1 player, 2 and 22 followers, 3 another player.</summary>
    int NumberTarget { get; }

    bool IsImmune(int subType);

    /// <summary>The sound of a buff of this kind, or null.</summary>
    string? SoundOf(int subType);

    /// <summary>The look of a buff that has newly landed.</summary>
    void ShowBuff(int subType);

    /// <summary>Kinds that show the fighter as strengthened.</summary>
    bool IsGain(int subType);
    void ShowGain();
    void updateAllCur();
}

/// <summary>Lands buffs on fighters: chance, resistance, and what both change.</summary>
public static class BuffLanding
{
    private const int StatBuff = 1;
    private const int Resisted = 12;

    /// <summary><paramref name="isMustCast"/> skips the chance to land, never the resistance.</summary>
    public static void Land<T>(T fighter, BuffObj buff, bool isMustCast)
        where T : FighterStats, IBuffTarget
    {
        int subType = buff.baseData.sub_type;
        if (!isMustCast && subType is 9104 or 9105 or 9106 && World.Current.Chance.Next() > buff.baseData.value1)
            return;
        if (fighter.SoundOf(subType) is { } sound)
            Audio_Util.Play(sound);
        if (ResistsByChance(fighter, subType) || fighter.IsImmune(subType))
        {
            Announce.To(() => NumberUtil.showPlayerDamage(new DamageObj(Resisted, 0, 0), fighter.NumberTarget));
            return;
        }
        bool isNew = fighter.Buffs.addBuff(buff);
        if (buff.baseData.main_type == StatBuff)
            fighter.updateAllCur();
        if (isNew)
            fighter.ShowBuff(subType);
        if (fighter.IsGain(subType))
            fighter.ShowGain();
    }

    public static void End<T>(T fighter, BuffObj buff)
        where T : IBuffTarget
    {
        fighter.Buffs.delBuff(buff);
        if (buff.baseData.main_type == StatBuff)
            fighter.updateAllCur();
    }

    /// <summary>Webs are resisted by immunity alone.</summary>
    private static bool ResistsByChance(FighterStats fighter, int subType) =>
        subType switch
        {
            9101 or 9102 => Rolls(fighter.curMissDebuffDamageRate),
            9103 => Rolls(fighter.curMissMoveSlowRate),
            9104 or 91042 => Rolls(fighter.curMissFreezeRate),
            9105 => Rolls(fighter.curMissDizzyRate),
            _ => false,
        };

    private static bool Rolls(float rate) => World.Current.Chance.Next() < rate;

    /// <summary>The sounds of what harms.</summary>
    public static string? HarmSound(int subType) =>
        subType switch
        {
            9101 => "ice_ball",
            9102 => "buff_burn",
            9103 or 9105 => "black3_boom",
            9104 => "ice_boom",
            9106 => "buff_web",
            _ => null,
        };

    /// <summary>The looks that all fighters share.</summary>
    public static void Show(V_Player_Follower_Normal? body, int subType)
    {
        if (body == null)
            return;
        switch (subType)
        {
            case 9101:
                body.openPosionBuffEffect();
                break;
            case 9102:
                body.openBurnBuffEffect();
                break;
            case 9103:
                body.openSlowDownEffect();
                break;
            case 9104:
                body.openFreezeEffect();
                break;
            case 9105:
                body.openDizzyEffect();
                break;
            case 9106:
                body.openWebEffect();
                break;
            case 9113:
                body.openBleedEffect();
                break;
            case 9114:
                body.openMoveFastEffect();
                break;
            case 9115:
                body.openWuDiEffect();
                break;
            case 9118:
                body.openHpHotEffect();
                break;
        }
    }
}
