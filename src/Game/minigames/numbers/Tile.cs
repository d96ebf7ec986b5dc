/*
 * Draws one number as picture, colour and text size. Setting Number does it all: 0 hides the inner
 * object, any other value styles and shows it. Both animations begin with Rest, so that one cut
 * short leaves no odd size or glow behind.
 */
namespace EmberWilds;

/// <summary>Shows the number of one field of the board, or of one tile on its way.</summary>
public sealed class Tile : Component
{
    private const float AppearSeconds = 0.14f,
        MergeSeconds = 0.16f,
        MergeScale = 1.18f;

    /// <summary>The sizes of the text by the number of digits, so that it fits on the dark plate.</summary>
    private static readonly float[] TextSizes = [33, 33, 33, 31, 28, 23];

    /// <summary>
    /// Read with the same index as TileStyles, so both need the same order, and an entry here for
    /// each style in use.
    /// </summary>
    private static readonly int[] Rarities =
    [
        Rarity.White,
        Rarity.White,
        Rarity.Green,
        Rarity.Green,
        Rarity.Blue,
        Rarity.Blue,
        Rarity.Purple,
        Rarity.Gold,
        Rarity.Orange,
        Rarity.Red,
        Rarity.Red,
        Rarity.Red,
        Rarity.Red,
    ];

    public SceneObject animationTile;
    public Image tileImage,
        mergeImage;
    public Label tileText;

    private int number;

    /// <summary>The number of the tile: 2, 4, 8 and so on; 0 for an empty field.</summary>
    public int Number
    {
        get => number;
        set
        {
            number = value;
            // Returns before ApplyStyle, so that no style is looked up for 0.
            if (value == 0)
            {
                SetEmpty();
                return;
            }
            ApplyStyle(value);
            SetVisible();
        }
    }

    public void SetEmpty()
    {
        Rest();
        animationTile.Active = false;
    }

    public void SetVisible() => animationTile.Active = true;

    private void ApplyStyle(int shown)
    {
        int style = TileStyleHolder.IndexOf(shown);
        string text = $"{shown}";
        tileText.Text = text;
        // The index is the digit count, so the first entry only fills a place: 2048 has four
        // digits and gets 28, and five or more get 23.
        tileText.Style = tileText.Style with { Size = TextSizes[Math.Min(text.Length, TextSizes.Length - 1)] };
        tileText.Tint = Util.getColor32ByRarity(Rarities[style]);
        tileImage.Art = TileStyleHolder.Instance.TileStyles[style].TileSprite;
    }

    public void PlayAppearAnimation()
    {
        Rest();
        // The default vector is zero, so the tile grows from nothing.
        animationTile.LocalScale = default;
        World.Tweens.Scale(animationTile, Vector2.One, AppearSeconds).Ease(Ease.OutBack);
    }

    public void PlayMergeAnimation()
    {
        Rest();
        mergeImage.Alpha = 1;
        World.Tweens.Fade(mergeImage, toAlpha: 0, 2 * MergeSeconds);
        // Swells for 0.08 seconds and shrinks for as long, back to full size, while the glow takes
        // 0.32 seconds to fade.
        World
            .Tweens.Scale(animationTile, new(MergeScale), MergeSeconds / 2)
            .Repeat(times: 2, backAndForth: true)
            .Ease(Ease.OutQuad);
    }

    /// <summary>
    /// Running tweens are stopped first, or they would go on changing the scale set here.
    /// </summary>
    private void Rest()
    {
        World.Tweens.KillBelow(animationTile);
        animationTile.LocalScale = Vector2.One;
        mergeImage.Alpha = 0;
    }
}
