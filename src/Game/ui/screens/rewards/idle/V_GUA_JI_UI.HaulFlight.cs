/*
 * Lets the collected coins, experience and gear fly to the hero. uiRewardBgGetBtnClick starts it
 * before the rewards are paid, and it changes no balance.
 */
namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    private const int FlyingThings = 15,
        ExperienceParts = 10;

    [Count(FlyingThings)]
    public SceneObject[] other3_fly_arr,
        exp_fly_arr_1;

    public void getRewardAnim()
    {
        const float Start = 0.01f,
            Pause = 0.08f,
            Flight = 0.6f;
        if (Piece != null)
            Fly(eq_fly_obj, seconds: 1);
        for (int i = 0; i < FlyingThings; i++)
        {
            var (coin, spark) = (other3_fly_arr[i], exp_fly_arr_1[i]);
            // Pairs start 0.08 seconds apart: the last, i = 14, starts at 1.13 and lands at about
            // 1.73.
            Timeline.Plan(Start + i * Pause, () => Fly(coin, Flight), ignoreTimeScale: true);
            Timeline.Plan(Start + i * Pause, () => Fly(spark, Flight), ignoreTimeScale: true);
        }
    }

    private void Fly(SceneObject thing, float seconds)
    {
        if (!thing.Exists)
            return;
        // The last flight left the thing at the hero, so it returns to its starting point first.
        thing.LocalPosition = default;
        thing.Active = true;
        World
            .Tweens.Move(thing, gua_ji_player.Object.Position, seconds)
            .InRealTime()
            .Then(() => thing.Active = false);
    }
}
