using System.Globalization;
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

// How the game mode and the monster's template change its values
public partial class MonsterObj
{
    public const float NimbleDodge = 0.15f;
    private const int LowLevel = 26;
    private const float MostGuildRate = 0.8f;

    /// <summary>Has to be called for every monster, since it also fills health and shield.</summary>
    /// <param name="template">The number of the monster's template. In the mine it tells the monster's colour.</param>
    public void setSpecialPro(
        bool isHighHealth,
        bool isLowHealth,
        bool isHighCriticalResistance,
        bool isHighHitRate,
        bool isHighDodge,
        bool isHighAttack,
        bool isLowAttack,
        bool isHighDefence,
        int template
    )
    {
        if (boss_key == Noted.Null)
            maxHp = (long)(maxHp * ModeHealth());
        if (Registry.IsInMutantFight && Registry.Account is { } account)
        {
            if (boss_key != Noted.Null)
                FitMutantToPlayer();
            maxHp = (long)(maxHp * MutantHealth(account));
        }
        if (isHighHealth)
            ChangeHealth(byShare: 0.35f);
        else if (isLowHealth)
            ChangeHealth(byShare: -0.2f);
        if (isHighCriticalResistance)
            CriticalResistance += 0.1f;
        if (isHighHitRate)
            HitRate += 0.2f;
        if (isHighDodge)
            DodgeRate += NimbleDodge;
        if (isHighAttack)
            curAtk += RoundUp.Share(rate: 0.3f, curAtk);
        if (isLowAttack)
            this.isLowAtk = true;
        if (isHighDefence)
            curDefRate += 0.25f;

        if (Registry.IsInGuildMine)
            TakeGuildRates(Registry.Player);
        if (Registry.IsInMine)
            TakeMineRates(template);
        (curHp, ShieldLeft) = (maxHp, FullShield);
    }

    private static float ModeHealth()
    {
        if (Registry.IsBreakingUpMeeting)
            return Registry.Player.curLevel < LowLevel ? 1.4f : Consts.const_MiJing_A_monster_hp_up_rate;
        if (Registry.IsInHeadquarters)
            return Consts.const_MiJing_B_monster_hp_up_rate;
        return Registry.IsInGuildMine ? 1.5f : 1;
    }

    /// <summary>Gives the mutant a share of the health that a guardian of the forest has at the player's level.</summary>
    private void FitMutantToPlayer()
    {
        const float ofGuardian = 0.4f;
        maxHp = (long)(ofGuardian * long.Parse(RowOfPlayersLevel.hp_forest, CultureInfo.InvariantCulture));
        curAtk = 0; // its blows take shares of the player's health instead
    }

    private static float MutantHealth(SysObj account)
    {
        int[] weakenedBy = Consts.coreBattleBuff1Arr;
        float left = 1 - weakenedBy[Math.Clamp(account.MutantWeakeningStep, 1, weakenedBy.Length) - 1] / 100f;
        return left * Math.Max(1, account.MutantRarity - 1);
    }

    private void ChangeHealth(float byShare)
    {
        maxHp += (long)(maxHp * byShare);
        FullShield += (long)(FullShield * byShare);
    }

    private void TakeGuildRates(PlayerObj player)
    {
        curDefRate = Math.Clamp(curDefRate + player.curGuildMine_def_Rate, -MostGuildRate, MostGuildRate);
        ChangeHealth(Math.Max(player.curGuildMine_hp_Rate, -MostGuildRate));
        curAtk += RoundUp.Share(Math.Max(player.curGuildMine_atk_Rate, -MostGuildRate), curAtk);
    }

    /// <summary>
    /// Strengthens monsters of two of the mine's three colours: red ones get more attack, blue ones more health, green ones
    /// more defence.
    /// </summary>
    private void TakeMineRates(int template)
    {
        float first = Registry.MineStrengthOfFirstColour,
            second = Registry.MineStrengthOfSecondColour;
        switch (Registry.StrengthenedMineColours, (Kind)template)
        {
            case (
                OrePair.RedAndBlue
                    or OrePair.RedAndGreen,
                Kind.kuang_red_near_1
                    or Kind.kuang_red_near_2
                    or Kind.kuang_red_shoot_1
            ):
                curAtk = RoundUp.Share(first, curAtk);
                break;
            case (
                OrePair.RedAndBlue,
                Kind.kuang_blue_near_1
                    or Kind.kuang_blue_near_2
                    or Kind.kuang_blue_shoot_1
            ):
                maxHp = (long)(second * maxHp);
                break;
            case (
                OrePair.BlueAndGreen,
                Kind.kuang_blue_near_1
                    or Kind.kuang_blue_near_2
                    or Kind.kuang_blue_shoot_1
            ):
                maxHp = (long)(first * maxHp);
                break;
            case (
                OrePair.RedAndGreen
                    or OrePair.BlueAndGreen,
                Kind.kuang_green_near_1
                    or Kind.kuang_green_near_2
                    or Kind.kuang_green_shoot_1
            ):
                curDefRate = 1 - 1 / second;
                break;
        }
    }
}
