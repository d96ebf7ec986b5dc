namespace EmberWilds;

// Which touches belong to one blow
public partial class V_Player_Follower_Normal
{
    /// <summary>The box of a skill that has hurt him last, and when.</summary>
    private (SceneObject? Box, float At) _felt;

    /// <summary>Boss blows that he feels now, each by its first piece.</summary>
    private readonly List<Blow> _blows = [];

    /// <summary>Who stands at the rim of a box leaves and enters it with every step, and would be dead in a moment.</summary>
    private bool HasJustFelt(SceneObject box)
    {
        bool isSame = _felt.Box == box && Clock.Now < _felt.At + SameBoxSeconds;
        if (!isSame)
            _felt = (box, Clock.Now);
        return isSame;
    }

    /// <summary>
    /// A boss's blow may come in many pieces, such as a swing with balls that set out from it: two or three at once would kill.
    /// Only what bosses do brings its damage along, and the spikes of ordinary monsters. Balls that are counted may hit together, but not with a swing.
    /// </summary>
    private bool BelongsToFeltBlow(Touch touch, DamageObj? damage)
    {
        if (damage is not { damage: > 0 })
            return false;
        if (FeltBlowOf(damage.attacker) is not { } felt)
        {
            _blows.Add(new(damage.attacker, touch.Hurt, Clock.Now + SameBlowSeconds));
            return false;
        }
        if (touch.MostHits > 0 && touch.Hurt == felt.Hurt)
            return false;
        return ++felt.Pieces > damage.piecesAtOnce;
    }

    private Blow? FeltBlowOf(SceneObject? attacker)
    {
        for (int i = _blows.Count - 1; i >= 0; i--)
            if (Clock.Now >= _blows[i].Lasts)
                _blows.RemoveAt(i);
        foreach (var blow in _blows)
            if (blow.Attacker == attacker)
                return blow;
        return null;
    }

    /// <param name="Lasts">The game time until which its other pieces pass him by.</param>
    private sealed record Blow(SceneObject? Attacker, int Hurt, float Lasts)
    {
        public int Pieces = 1;
    }
}
