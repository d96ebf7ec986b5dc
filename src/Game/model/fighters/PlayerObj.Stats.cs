/*
 * Computes the player's values from scratch: level data first, then gear and collections, then
 * temporary bonuses. The sources add flat values and shares to running sums, which reset clears,
 * so a full pass can be repeated without counting anything twice. The shares are applied to the
 * flat values at the end. Outside survival the pass finishes with the power rating, which
 * PowerService computes separately from lasting sources.
 */
using System.Globalization;

namespace EmberWilds;

public partial class PlayerObj
{
    private const float FollowerShare = 0.3f;

    /// <summary>The player's values in the survival mode without his gear there, whatever his level is.</summary>
    private const int SurvivalAttack = 30,
        SurvivalDefence = 0,
        SurvivalHealth = 155;

    protected override PlayerObj Owner => this;

    /// <summary>
    /// Depends on the mode at the moment of the call, so a result kept across a change of mode
    /// would be the wrong gear.
    /// </summary>
    public EquipSlots Equipment => Registry.IsInSurvival ? SurvivalGear : UsualGear;

    public WeaponSlots Weapons => Registry.IsInSurvival ? SurvivalWeapons : UsualWeapons;

    /// <summary>
    /// Receives flat values for the sums that the base class doesn't hold itself; other kinds of
    /// stat are ignored here.
    /// </summary>
    protected override void AddFlat(int stat, int value)
    {
        if (stat == StatKind.Attack)
            Attack += value;
        if (stat == StatKind.Defence)
            Defence += value;
        if (stat == StatKind.Health)
            maxHp += value;
    }

    /// <summary>Computes the player's values. Code that changes one of their sources has to call this.</summary>
    public void ComputeStats() => updateAllCur();

    public void updateAllCur()
    {
        bool isSurvival = Registry.IsInSurvival;
        reset();
        if (!isSurvival)
            AddGrowthGuide();
        updateEquipEffect();
        if (!isSurvival)
            AddCollections();

        // Taken before temporary bonuses join the sums. Attack itself stays flat here, because the
        // same share is applied to it again below.
        LastingAttack = Attack + RoundUp.Share(AttackShareAdded, Attack);
        LastingDefence = Defence + RoundUp.Share(DefenceShareAdded, Defence);
        LastingHealth = maxHp + RoundUp.Share(HealthShareAdded, maxHp);

        // what rage adds
        updatePowerEffect();
        updateBuffEffect();
        // the buffs chosen on a run: limit challenge, archery or rescue
        updateJiXianTmpBuff();
        updateGuildMineTmpBuff();
        updateEqGroupBuff();

        // Lasting and temporary shares are added together, not multiplied. With 200 flat attack, a
        // lasting share of 0.25 and a temporary one of 0.5, LastingAttack is 250 and Attack
        // becomes 350, not 375.
        curAtk = Attack += RoundUp.Share(AttackShareAdded, Attack);
        curDef = Defence += RoundUp.Share(DefenceShareAdded, Defence);
        maxHp += RoundUp.Share(HealthShareAdded, maxHp);
        // Only lowers the health to a smaller maximum; a larger maximum doesn't heal.
        Health = Math.Min(Health, maxHp);

        // The rating is left as it was during survival, where the values don't come from the
        // player's level and usual gear.
        if (!isSurvival)
            clacPowerNow();
        Registry.Hud?.updateBar();
    }

    /// <summary>
    /// Computes everything that follows from the save, as the start of the game does. Code that changes or
    /// raises gear has to call it: otherwise a restart would change the player's strength.
    /// </summary>
    public void ComputeBonusesAndStats()
    {
        if (!Registry.IsInSurvival && Registry.Account is { } account)
        {
            Cores.updateCoreP();
            account.FollowerCores.updateCoreP();
            Mech.updateJiJiaP();
            GrowthGuide.MeasureAll();
            // Followers are recounted before ComputeStats, because the rating takes a share of
            // their basePower.
            Registry.AssignedFollower?.Recount();
            Registry.AssignedSecondFollower?.Recount();
        }
        ComputeStats();
    }

    public void ComputeStatsKeepingFullHealth()
    {
        // Has to be read before the maximum changes. A player with 500 of 500 who gets a maximum
        // of 600 ends with 600, but one with 400 stays at 400.
        bool isWhole = Health == maxHp;
        ComputeStats();
        if (isWhole)
            Health = maxHp;
    }

    public override void updateScienceEffect()
    {
        base.updateScienceEffect();
        Research.updateScienceSkill();
    }

    public void reset()
    {
        // The row is looked up again only after a change of level; LevelData throws if the level
        // has no row.
        if (Record.level != curLevel)
            Record = LevelData(curLevel);
        LevelBeginsAt = Experience(Record.exp);
        NextLevelAt = Experience(Record.next_exp);
        (Attack, Defence, maxHp) = Registry.IsInSurvival
            ? (SurvivalAttack, SurvivalDefence, SurvivalHealth)
            : (Record.atk, Record.def, Record.hp);

        ClearRates();
        curGoldRate = InstantSearchChance = 0;
        ResearchTimeCut = ResearchCostCut = ShelterTimeCut = ShelterCostCut = 0;
        curCrticalRate = Record.crtical;
        curCrticalDamageRate = Consts.const_player_crtical_damage_rate;

        ResetFoodAndWater();
    }

    private void ResetFoodAndWater()
    {
        (SecondsPerFood, maxFood) = (Consts.const_player_lost_food_speed, Consts.MostFood);
        (SecondsPerWater, maxWater) = (Consts.const_player_lost_water_speed, Consts.MostWater);
        // Lowers the present amount if it exceeds the maximum, and never fills it up.
        curFood = Math.Min(curFood, maxFood);
        curWater = Math.Min(curWater, maxWater);
    }

    private static long Experience(string text) => long.Parse(text, CultureInfo.InvariantCulture);

    public void clacPowerNow()
    {
        int power =
            powerService.clacPower()
            + ShareOf(Registry.AssignedFollower)
            + ShareOf(Registry.AssignedSecondFollower);
        if (power == PowerRating)
            return;
        // A rating of 0 means that none has been computed yet. The first one is stored as already
        // announced, and later changes go through updatePowerNow.
        bool isFirst = PowerRating == 0;
        PowerRating = power;
        if (isFirst)
            AnnouncedPower = power;
        else
            updatePowerNow();
    }

    private static int ShareOf(FollowerFightObj? follower) =>
        follower == null ? 0 : RoundUp.Share(FollowerShare, follower.basePower);
}
