namespace EmberWilds;

/// <summary>The player's figure in his own gear.</summary>
public sealed class PatrolFigure : Component
{
    private const float LungeSeconds = 0.09f,
        Lunge = 16;

    public Image body;

    [Count(5)]
    public Image[] clothes;

    /// <summary>The flash of the blow; null for a figure that doesn't strike.</summary>
    public SceneObject? flash;

    public void ShowPlayer() => new Doll(body, clothes).ShowPlayer();

    public void Strike()
    {
        var tweens = World.Tweens;
        tweens.Kill(Object);
        Object.LocalPosition = Object.LocalPosition with { X = 0 };
        flash?.Active = true;
        tweens
            .MoveLocalX(Object, Lunge, LungeSeconds)
            .InRealTime()
            .Then(() =>
            {
                flash?.Active = false;
                tweens.MoveLocalX(Object, to: 0, 2 * LungeSeconds).InRealTime();
            });
    }
}
