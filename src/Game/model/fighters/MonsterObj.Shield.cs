using System.Globalization;

namespace EmberWilds;

// The shield that a monster or boss holds up
public partial class MonsterObj
{
    private const string UsedStep = "-9";

    /// <summary>What the shield that it holds up can still take.</summary>
    public ref long ShieldLeft => ref curBlockHp;

    /// <summary>What the shield can take when nothing has hit it.</summary>
    public ref long FullShield => ref maxBlockHp;

    /// <summary>Shares of health at which the boss's shield fills again.</summary>
    public string[] blockStepArr = [];

    /// <summary>Takes so much off the shield, whatever the sign. Returns what is left.</summary>
    public long changeBlockHp(long amount) => ShieldLeft = Math.Max(0, ShieldLeft - Math.Abs(amount));

    /// <summary>Its shield is that share of its full health; 0 = the share in the boss's record.</summary>
    public void resetBlockHp(float shareOfHealth = 0) =>
        ShieldLeft = FullShield = (long)(
            (shareOfHealth == 0 ? bossBaseData?.block_hp_rate ?? 0 : shareOfHealth) * maxHp
        );

    /// <inheritdoc cref="resetBlockHp"/>
    public void RenewShield(float shareOfHealth = 0) => resetBlockHp(shareOfHealth);

    public const int NoBlockStep = -1;

    /// <summary>The shield step that the boss has just reached, or <see cref="NoBlockStep"/>. Each comes once.</summary>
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

    /// <summary>The shields above its present health belong to an earlier fight, and don't come again.</summary>
    public void SkipPastShields()
    {
        while (checkInBlockStep() != NoBlockStep) { }
    }
}
