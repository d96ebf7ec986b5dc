/*
 * Keeps the player ahead of gas in a limit challenge, where every place left of the fog's X counts
 * as filled.
 */
namespace EmberWilds.Rehearsal;

public sealed partial class TestPlayer
{
    private const float GasMargin = 1.2f;
    private JiXian_Posion_Fog? _gas;

    private float GasFront
    {
        get
        {
            // With this value no place is in the gas or near it.
            if (!Registry.IsInLimitChallenge)
                return float.MinValue;
            if (_gas is not { Exists: true })
                _gas = Registry.CurrentMap?.Object.AllBelow<JiXian_Posion_Fog>().FirstOrDefault();
            return _gas?.Position.X ?? float.MinValue;
        }
    }

    private bool IsInGas(Vector2 place) => place.X < GasFront;

    private Vector2 AheadOfGas(Vector2 way)
    {
        const float Stride = 3;
        // With the front at 10 and the feet at 11 he is near (11 < 11.2), and a way that doesn't
        // lead right is replaced.
        bool isNear = Feet.X < GasFront + GasMargin;
        return isNear && way.X <= 0 ? _pathfinder.Towards(Feet + new Vector2(Stride, 0)) : way;
    }
}
