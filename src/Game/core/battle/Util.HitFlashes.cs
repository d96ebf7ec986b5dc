/*
 * Flashes pictures that are hit, through two values of a Drawable: Flash for whiteness and Tint
 * for colour. Props take a random word from a table and get both values back a moment later.
 * Monsters either turn white through WhiteFlash and then fade from yellow, or go straight into
 * that fade. The later steps run through Timeline.Plan, so the caller passes the usual colour
 * along with the hit. setColor and checkMaterial act at once and plan no reset.
 */
namespace EmberWilds;

public static partial class Util
{
    private static readonly Colour Red1 = Colour.FromBytes(255, 71, 71),
        Red2 = Colour.FromBytes(188, 61, 61),
        Light2 = Colour.FromBytes(234, 249, 255);
    private static readonly Colour HurtYellow = Colour.FromBytes(255, 220, 75);
    private const float WhiteSeconds = 0.12f,
        FadeSeconds = 0.2f;

    /// <summary>How white a monster turns when it is hit.</summary>
    private const float HitWhiteness = 0.7f;

    /// <summary>
    /// setHurtColor compares this with rndInt(0, 100): 69 gives the white flash, 70 goes straight
    /// to the yellow fade.
    /// </summary>
    private const int WhitePercent = 70;

    /// <summary>The row of <see cref="Consts.Hurt_Rnd_Arr"/> with the colours for props.</summary>
    private const int PropFlashes = 4;

    /// <summary>
    /// Colours a prop. <paramref name="colour"/> is a word of <see cref="Consts.Hurt_Rnd_Arr"/>, or "init" for the
    /// prop's own colour.
    /// </summary>
    public static void setDestroyColor(Drawable drawable, string colour, Colour usual)
    {
        // Apart from "init", a word changes one value and leaves the other: white sets Flash, the
        // colours set Tint. An unlisted word changes nothing.
        switch (colour)
        {
            case "white":
                drawable.Flash = 1;
                break;
            case "red_1":
                drawable.Tint = Red1;
                break;
            case "red_2":
                drawable.Tint = Red2;
                break;
            case "light_2":
                drawable.Tint = Light2;
                break;
            case "init":
                (drawable.Flash, drawable.Tint) = (0, usual);
                break;
        }
    }

    public static void destroyHurtColorShine(Drawable? drawable, Colour usual, bool neverWhite = false)
    {
        if (drawable == null)
            return;
        string colour = (neverWhite ? Consts.Hurt_Rnd_Arr_no_white : Consts.Hurt_Rnd_Arr)[PropFlashes][
            rndInt(0, 2)
        ];
        setDestroyColor(drawable, colour, usual);
        // "init" resets Flash and Tint together, so the reset need not know which colour was
        // drawn.
        Timeline.Plan(colour == "white" ? 0.1f : 0.12f, () => setDestroyColor(drawable, "init", usual));
    }

    public static void FlashWhenHit(Drawable? drawable, Colour usual, bool neverWhite = false) =>
        destroyHurtColorShine(drawable, usual, neverWhite);

    public static void setHurtColor(Drawable drawable, Colour usual)
    {
        if (rndInt(0, 100) >= WhitePercent)
        {
            FadeFromYellow(drawable, usual);
            return;
        }
        WhiteFlash.Begin(drawable, usual);
    }

    private static void FadeFromYellow(Drawable drawable, Colour usual)
    {
        drawable.Tint = HurtYellow;
        drawable.World.Tweens.Tint(drawable, usual, FadeSeconds);
    }

    private sealed class WhiteFlash
    {
        private static readonly List<WhiteFlash> Free = [];

        /// <summary>
        /// Made once per object, so that a reused flash plans its end without a new delegate.
        /// </summary>
        private readonly Action _end;
        private Drawable? _sp;
        private Colour _own;

        private WhiteFlash() => _end = End;

        /// <summary>
        /// A white hit takes 0.12 seconds of white and, if the picture still exists, 0.2 of fading:
        /// 0.32 in all.
        /// </summary>
        public static void Begin(Drawable drawable, Colour own)
        {
            var flash = Free.Count > 0 ? Free[^1] : new WhiteFlash();
            if (Free.Count > 0)
                Free.RemoveAt(Free.Count - 1);
            (flash._sp, flash._own) = (drawable, own);
            drawable.Flash = HitWhiteness;
            Timeline.Plan(WhiteSeconds, flash._end);
        }

        private void End()
        {
            var sp = _sp!;
            // An object waiting in Free must not hold on to its picture; sp keeps it for the rest
            // of this method.
            _sp = null;
            Free.Add(this);
            sp.Flash = 0;
            if (sp.Exists)
                FadeFromYellow(sp, _own);
        }
    }

    /// <summary>
    /// Gives a picture the look that a number names: 0 all white, 1 and 2 red, -1 its own colour again, -2 no longer
    /// white.
    /// </summary>
    public static void setColor(Drawable drawable, int colour, Colour usual)
    {
        // Flash and Tint are separate here too: after 0 it takes -2 to remove the white, as -1
        // restores the tint alone.
        switch (colour)
        {
            case 0:
                drawable.Flash = 1;
                break;
            case 1:
                drawable.Tint = Red1;
                break;
            case 2:
                drawable.Tint = Red2;
                break;
            case -1:
                drawable.Tint = usual;
                break;
            case -2:
                drawable.Flash = 0;
                break;
        }
    }

    /// <summary>Takes away the white of a flash that was cut short.</summary>
    public static void checkMaterial(Drawable drawable) => drawable.Flash = 0;
}
