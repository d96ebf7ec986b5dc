namespace EmberWilds.SpaceShooter;

// The side cannons, which fire at most one volley in each pass of the animation
public sealed partial class WeaponSystem
{
    private static readonly Vector2 Muzzle = new(0.41f, 0.245f);

    public IAnimator? animator;

    /// <summary>1 after a volley, until the animation leaves the frame of the shot; else 0.</summary>
    private int _cannonsState;

    private void _UpdateCannons()
    {
        var cannons = cannonsSettings;
        if (cannons.count < 1 || animator == null)
            return;
        bool isDue = (int)(animator.Progress % 1 * cannons.frames) == cannons.fireFrame;
        if (isDue && _cannonsState == 0)
        {
            Fire(cannons.template, Muzzle);
            Fire(cannons.template, Muzzle with { Y = -Muzzle.Y });
            cannons.count--;
        }
        _cannonsState = isDue ? 1 : 0;
    }

    /// <summary>Fires a shell, and returns it; null when all shells are in the air.</summary>
    public SceneObject? Fire(SceneObject? template, Vector2 aside)
    {
        if (AdvancedObjectPooler.GetAvailableObject(template) is not { } shell)
            return null;
        (shell.Position, shell.Angle) = (Vector2.Transform(aside, Object.ToWorld), Object.Angle);
        AdvancedObjectPooler.Launch(shell);
        shell.Find<BulletBase>()?.Fly(Object.Angle * (MathF.PI / 180), cannonsSettings.speed);
        return shell;
    }
}
