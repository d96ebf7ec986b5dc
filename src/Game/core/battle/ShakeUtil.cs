/*
 * Shakes an object by planning all its positions in advance on the Timeline, one every 0.04 s, and
 * puts it back at the end.
 */
namespace EmberWilds;

public static class ShakeUtil
{
    private const float StepSeconds = 0.04f;

    /// <param name="strength">10 moves the object by up to 1.5 units each way.</param>
    public static void Shake(SceneObject objectToShake, float seconds, float strength, Vector2 initPos)
    {
        // One second gives 25 steps: 1 to 24 are random offsets from initPos, and 25 restores it.
        // Below 0.04 s only the restoring step is left.
        int steps = (int)(seconds / StepSeconds);
        for (int i = 1; i < steps; i++)
            Put(initPos + getCurPos(seconds, strength), i);
        Put(initPos, steps);

        void Put(Vector2 place, int step) =>
            Timeline.Plan(
                step * StepSeconds,
                () =>
                {
                    if (objectToShake.Exists)
                        objectToShake.Position = place;
                }
            );
    }

    public static Vector2 getCurPos(float duration, float magnitude)
    {
        float most = MapFloat(magnitude, inMin: 0, inMax: 10, outMin: 0, outMax: 1.5f);
        return new(Util.rndFloat(-1, 1) * most, Util.rndFloat(-1, 1) * most);
    }

    /// <summary>
    /// Values outside the input range aren't clamped: 5 gives 0.75 in the call above, and 20 gives
    /// 3. inMin and inMax must differ.
    /// </summary>
    public static float MapFloat(float value, float inMin, float inMax, float outMin, float outMax) =>
        (value - inMin) * (outMax - outMin) / (inMax - inMin) + outMin;
}
