/*
 * Switches control between the player and a scene, and moves the hero's circle of light to a
 * marker and back. Each Begin needs an End, or the controls stay with the scene.
 */
namespace EmberWilds;

/// <summary>Takes the player's controls while an event shows something, and gives them back.</summary>
public static class Cutscene
{
    private const float WiderView = 2,
        SettleSeconds = 1;
    private static Tweens Tweens => World.Current.Tweens;

    public static void Begin()
    {
        Registry.InControl = Guide.Scene;
        Registry.Hud.RefreshControls();
        Registry.Hud.HideTopKeys();
        Embers.EndLastingAttacks();
        Audio_Util.stopAllMoveSound();
        Registry.Hero.Movement.playIdleAnim();
    }

    public static void End()
    {
        Registry.InControl = Guide.Player;
        Registry.Hud.RefreshControls();
    }

    public static void MoveLightTo(SceneObject marker, float seconds)
    {
        Tweens.Move(Registry.Hero.Darkness, marker.Position, seconds).Ease(Ease.Linear);
        Tweens
            .Scale(Registry.Hero.Darkness, Registry.Hero.UsualDarknessSize * WiderView, seconds)
            .Ease(Ease.Linear);
    }

    public static void MoveLightBack(float seconds)
    {
        var clearing = Registry.Hero.Darkness;
        Tweens.Move(clearing, Registry.Hero.Position, seconds).Ease(Ease.OutQuad);
        Tweens.Scale(clearing, Registry.Hero.UsualDarknessSize, seconds).Ease(Ease.Linear);
        // Settling waits for the longer time: 0.4 seconds back means 1, and 3 means 3.
        Timeline.Plan(Math.Max(seconds, SettleSeconds), Settle);

        void Settle()
        {
            // The light may have been destroyed during the wait.
            if (!clearing.Exists)
                return;
            // Ends any tween still running, which would overwrite the values set next. Local zero
            // puts the light on its parent even if the hero has walked on since the move began.
            Tweens.Kill(clearing);
            (clearing.LocalPosition, clearing.LocalScale) = (default, Registry.Hero.UsualDarknessSize);
        }
    }
}
