/*
 * Makes a title swell to 1.2, shrink to 0.8 and return to 1, in 0.4, 0.8 and 0.4 seconds, over and
 * over, until HoldStill kills the tween and resets the scale it stopped at.
 */
namespace EmberWilds;

public partial class V_New_Day_Reward
{
    private void StopPulsing()
    {
        foreach (var title in day_item_title_arr)
            HoldStill(title.Object);
    }

    private void HoldStill(SceneObject title)
    {
        World.Tweens.Kill(title);
        title.Scale = Vector2.One;
    }

    private void Pulse(SceneObject title)
    {
        const float Large = 1.2f,
            Small = 0.8f,
            Beat = 0.4f;
        To(Large, Beat, () => To(Small, 2 * Beat, () => To(1, Beat, () => Pulse(title))));

        void To(float scale, float seconds, Action next) =>
            World.Tweens.Scale(title, new(scale), seconds).Ease(Ease.Linear).InRealTime().Then(next);
    }
}
