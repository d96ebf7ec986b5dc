/*
 * Raises spikes from the ground at the player's feet when a di_ci monster strikes. An ordinary
 * monster's spikes come at once, while a boss or elite marks the place first and strikes only if
 * it is still alive after the warning.
 */
namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>The spikes that come out of the ground below the player; null for all kinds but one.</summary>
    public SceneObject? land_di_ci_effect_pb;
    private bool HasSpikes => land_di_ci_effect_pb != null;

    private void RaiseSpikes()
    {
        // The place is fixed before the warning, so the player can walk off it.
        var at = PlayersFeet + new Vector2(0, SpikeAboveFeet);
        if (!IsBossOrElite())
        {
            RaiseSpikesAt(at);
            return;
        }
        Warnings.Circle(Object, land_di_ci_effect_pb, at, GroundWarningSeconds);
        IfAliveAfter(GroundWarningSeconds, () => RaiseSpikesAt(at));
    }

    private void RaiseSpikesAt(Vector2 at)
    {
        const float healthShareOfElite = 0.08f;
        if (Bursts.Play(land_di_ci_effect_pb, at, state: "cast") is not { } spikes)
            return;
        Warnings.FitToMark(spikes);
        // Only an elite uses the share of 0.08; a boss that isn't an elite gets the usual damage.
        var damage = IsElite
            ? DamageUtil.clacMonsterAtkPlayerBySkill(this, healthShareOfElite)
            : DamageUtil.clacMonsterAtkPlayer(this);
        damage.attacker = Object;
        spikes.Get<boss_skill_one_ball>().Damage = damage;
        Audio_Util.Play("womanB_attacking", Object);
    }
}
