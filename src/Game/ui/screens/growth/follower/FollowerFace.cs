/*
 * Draws a follower's portrait, tier, health and fitness on the HUD from values that callers pass
 * in. ShowHealth also starts a healing number that lasts two seconds; HideOldGain takes it away,
 * so it must be called regularly.
 */
namespace EmberWilds;

/// <summary>A follower's face on the HUD, with his health and his tier.</summary>
public class FollowerFace : Component
{
    private const float HealShownSeconds = 2;
    private static readonly Colour Out = Colour.Parse("737373");

    public Image portrait;
    public Bar health;
    public Label healed;
    public Label step;

    public SceneObject status;

    /// <summary>The mark that tells the player to choose a new talent for the follower.</summary>
    public SceneObject newMark;

    private RealTimer _healGoes;

    [PictureName]
    public static string PortraitOf(FollowerFight_All_Pb follower) => $"Res_Texture/followerFight/{follower}";

    public void Show(FollowerFight_All_Pb follower)
    {
        Object.Active = true;
        portrait.Art = PortraitOf(follower);
    }

    public void ShowStep(int level) =>
        (step.Text, step.Tint) = (level < 1 ? "" : $"进阶+{level}", Util.getColorByEqBreakStep(level));

    public void ShowFit(bool isFit) => (portrait.Tint, status.Active) = (isFit ? Colour.White : Out, !isFit);

    public void ShowHealth(FollowerFightObj? follower, long gain)
    {
        // Without a follower the bar is empty. The divisor is at least 1, so a maxHp of 0 cannot
        // divide by zero; 50 of 200 gives 0.25.
        health.Value = follower == null ? 0 : (float)follower.curHp / Math.Max(1, follower.maxHp);
        // A call without a gain moves only the bar and leaves a number that is still showing to
        // its timer.
        if (gain < 1)
            return;
        (healed.Text, healed.Object.Active) = ($"+{gain}", true);
        World.Interface.Motions.ShowGain(healed);
        _healGoes.Set(Clock, HealShownSeconds);
    }

    public void HideOldGain()
    {
        if (_healGoes.RunsOut(Clock))
            healed.Object.Active = false;
    }
}
