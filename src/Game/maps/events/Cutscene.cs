namespace EmberWilds;

/// <summary>The moments in which a set piece holds the controls and shows something.</summary>
public static class Cutscene
{
    private const float WiderView = 2,
        SettleSeconds = 1;
    private static Tweens Tweens => World.Current.Tweens;

    /// <summary>The player has no controls, and stands still.</summary>
    public static void Begin()
    {
        Registry.InControl = Guide.Scene;
        Registry.Hud.RefreshControls();
        Registry.Hud.HideTopKeys();
        Embers.EndLastingAttacks();
        Audio_Util.stopAllMoveSound();
        Registry.Hero.Movement.playIdleAnim();
    }

    /// <summary>The player has the controls again.</summary>
    public static void End()
    {
        Registry.InControl = Guide.Player;
        Registry.Hud.RefreshControls();
    }

    /// <summary>The clearing in the darkness leaves the player for a marker, and widens.</summary>
    public static void MoveLightTo(SceneObject marker, float seconds)
    {
        Tweens.Move(Registry.Hero.Darkness, marker.Position, seconds).Ease(Ease.Linear);
        Tweens
            .Scale(Registry.Hero.Darkness, Registry.Hero.UsualDarknessSize * WiderView, seconds)
            .Ease(Ease.Linear);
    }

    /// <summary>The clearing in the darkness returns to the player.</summary>
    public static void MoveLightBack(float seconds)
    {
        var clearing = Registry.Hero.Darkness;
        Tweens.Move(clearing, Registry.Hero.Position, seconds).Ease(Ease.OutQuad);
        Tweens.Scale(clearing, Registry.Hero.UsualDarknessSize, seconds).Ease(Ease.Linear);
        Timeline.Plan(Math.Max(seconds, SettleSeconds), Settle);

        void Settle()
        {
            if (!clearing.Exists)
                return;
            Tweens.Kill(clearing);
            (clearing.LocalPosition, clearing.LocalScale) = (default, Registry.Hero.UsualDarknessSize);
        }
    }
}
