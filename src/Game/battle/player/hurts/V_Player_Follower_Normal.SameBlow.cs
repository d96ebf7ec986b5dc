namespace EmberWilds;

// Finds out which touches belong to one blow, so that a blow hurts only once
public partial class V_Player_Follower_Normal
{
    private (SceneObject? Box, float At) _felt;

    private readonly List<Blow> _blows = [];

    /// <summary>Notes that a box touches the fighter. Returns false if he has felt the same box a moment ago.</summary>
    private bool Feel(SceneObject box)
    {
        if (_felt.Box == box && Clock.Now < _felt.At + SameBoxSeconds)
            return false;
        _felt = (box, Clock.Now);
        return true;
    }

    /// <summary>Whether a touch belongs to a blow that has hurt the fighter already, and so does nothing.</summary>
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

    /// <param name="Lasts">The game time until which other pieces of the blow do nothing.</param>
    private sealed record Blow(SceneObject? Attacker, int Hurt, float Lasts)
    {
        public int Pieces = 1;
    }
}
