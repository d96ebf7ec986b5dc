/*
 * Rests while MustAllRest holds and otherwise leaves the distance to KeepUp; it returns Running
 * throughout, so the task never finishes by itself.
 */
namespace EmberWilds;

/// <summary>Lets an escorted person follow the player.</summary>
public sealed class EscortFollow : MonsterFollow<V_Follower>
{
    private const float Near = 0.5f,
        Far = 2.1f;

    public EscortFollow() => speed = 2.15f;

    protected override TaskStatus OnUpdate()
    {
        if (MustAllRest)
            Rest();
        else
            KeepUp(HerosFeet, Near, Far);
        return TaskStatus.Running;
    }
}
