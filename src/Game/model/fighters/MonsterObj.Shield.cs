using System.Globalization;

namespace EmberWilds;

public partial class MonsterObj
{
    private const string UsedStep = "-9";

    public ref long ShieldLeft => ref curBlockHp;

    public ref long FullShield => ref maxBlockHp;

    /// <summary>
    /// Shares of health at which the boss's shield is filled again.
    /// A share that was used is replaced by <see cref="UsedStep"/>.
    /// </summary>
    public string[] blockStepArr = [];

    /// <summary>Weakens the shield by an amount, which may be given as a positive or a negative number.</summary>
    public long changeBlockHp(long amount) => ShieldLeft = Math.Max(0, ShieldLeft - Math.Abs(amount));

    /// <summary>Fills the shield to a share of the monster's full health; 0 = the share in the boss's record.</summary>
    public void resetBlockHp(float shareOfHealth = 0) =>
        ShieldLeft = FullShield = (long)(
            (shareOfHealth == 0 ? bossBaseData?.block_hp_rate ?? 0 : shareOfHealth) * maxHp
        );

    /// <inheritdoc cref="resetBlockHp"/>
    public void RenewShield(float shareOfHealth = 0) => resetBlockHp(shareOfHealth);

    public const int NoBlockStep = -1;

    /// <summary>
    /// Returns the index of the share in <see cref="blockStepArr"/> to which the boss's health has just fallen, or <see
    /// cref="NoBlockStep"/>.
    /// </summary>
    public int checkInBlockStep()
    {
        if (boss_key == Noted.Null)
            return NoBlockStep;
        float health = (float)curHp / maxHp;
        for (int i = 0; i < blockStepArr.Length; i++)
        {
            if (
                !float.TryParse(blockStepArr[i], CultureInfo.InvariantCulture, out float step)
                || step < health
            )
                continue;
            blockStepArr[i] = UsedStep;
            return i;
        }
        return NoBlockStep;
    }

    /// <summary>Skips the shields that a wounded boss has already had in an earlier fight.</summary>
    public void SkipPastShields()
    {
        while (checkInBlockStep() != NoBlockStep) { }
    }
}
