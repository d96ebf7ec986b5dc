namespace EmberWilds.Rehearsal;

// The test player in the limit challenge, where gas follows him
public sealed partial class TestPlayer
{
    private const float GasMargin = 1.2f;
    private JiXian_Posion_Fog? _gas;

    /// <summary>The front of the gas, which fills everything to its left.</summary>
    private float GasFront
    {
        get
        {
            if (!Registry.IsInLimitChallenge)
                return float.MinValue;
            if (_gas is not { Exists: true })
                _gas = Registry.CurrentMap?.Object.AllBelow<JiXian_Posion_Fog>().FirstOrDefault();
            return _gas?.Position.X ?? float.MinValue;
        }
    }

    /// <summary>Whether a place lies in the gas that follows the player through the challenge.</summary>
    private bool IsInGas(Vector2 place) => place.X < GasFront;

    /// <summary>Returns the wanted direction, or the way forward if the player is near the gas and the wanted direction leads back to it.</summary>
    private Vector2 AheadOfGas(Vector2 way)
    {
        const float Stride = 3;
        bool isNear = Feet.X < GasFront + GasMargin;
        return isNear && way.X <= 0 ? _pathfinder.Towards(Feet + new Vector2(Stride, 0)) : way;
    }
}
