/*
 * Keeps the thing's health and matches its look to it, breaking it through deadNow when the health
 * reaches 0.
 */
namespace EmberWilds;

public partial class V_Destroy
{
    /// <summary>
    /// Shares of full health: with 200 in all, 170 left (0.85) smokes and 130 left (0.65) burns.
    /// </summary>
    private const float SmokesAt = 0.9f,
        BurnsAt = 0.7f;

    public Sprite? hpBarSp;
    public float baseHpBarWidth;

    /// <param name="damage">The change of health; below 0 for a hit.</param>
    /// <param name="atkObj">Not used.</param>
    public void changeHpNow(long damage, SceneObject? atkObj = null)
    {
        // Health stops at 0: 30 left and a change of -50 gives 0, not -20.
        destroyObj.curHp = Math.Max(0, destroyObj.curHp + damage);
        if (destroyObj.curHp == 0)
        {
            isDead = true;
            deadNow();
            Util.shakeCamera(Kind.DeathShake.Preset, jolts: Kind.DeathShake.Count);
            playAnim("dead");
        }
        else if (Health <= BurnsAt)
            playAnim("fire");
        else if (Health <= SmokesAt)
            playAnim("smoke");
    }

    /// <summary>
    /// Without the cast, whole-number division would give 0 for any damaged thing.
    /// </summary>
    private float Health => (float)destroyObj.curHp / destroyObj.maxHp;

    /// <summary>Prepares a health bar.</summary>
    private void SetUpBar(Sprite bar)
    {
        baseHpBarWidth = bar.Width;
        // Undoes the mirroring of a flipped thing, then shifts the bar by its width to make up for
        // the turn.
        bar.Object.LocalScale = new(isFlip ? -1 : 1, 1);
        if (isFlip)
            bar.Object.LocalPosition += new Vector2(baseHpBarWidth, 0);
    }
}
