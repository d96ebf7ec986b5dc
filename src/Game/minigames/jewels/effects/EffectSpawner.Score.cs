/*
 * Adds five points for a broken jewel while the game is PLAYING, and shows the rising number in
 * either state. Points for the same place at the same moment are gathered in one label, which
 * _score remembers.
 */
namespace EmberWilds;

// The points that rise from broken jewels
public sealed partial class EffectSpawner
{
    private const int PointsOfAJewel = 5;

    private (Label Number, int Points, Vector2 Place, float At)? _score;

    public void ScoreInc(Vector2 pos)
    {
        if (JewelController.Instance.gameState == JewelController.GameState.PLAYING)
            Registry.JewelGameWindow!.AddScore(PointsOfAJewel);
        ScoreEff(PointsOfAJewel, pos);
    }

    /// <summary>Shows the points for a broken jewel.</summary>
    private void ScoreEff(int score, Vector2 pos)
    {
        // Two calls for one place at one moment turn the label from 5 into 10, where two labels
        // would cover each other.
        if (_score is { Number.Exists: true } last && (last.At, last.Place) == (Clock.Now, pos))
        {
            _score = last with { Points = last.Points + score };
            last.Number.Text = $"{last.Points + score}";
            return;
        }
        var number = Make(scoreObj, pos, BurstSeconds, Ease.InCubic);
        number.Text = $"{score}";
        _score = (number, score, pos, Clock.Now);
        World.Tweens.MoveLocal(number.Object, pos + new Vector2(0, RiseWay), BurstSeconds).Ease(Ease.OutQuad);
    }
}
