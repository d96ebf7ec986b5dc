/*
 * Declares the calls that tint a picture on a hit; each body only calls NotBuilt.Yet and reads
 * none of its arguments, so the signatures are all that callers share.
 */
namespace EmberWilds;

// How a picture shows that it was hit
public static partial class Util
{
    public static void setDestroyColor(Drawable sp, Drawable? whiteSp, string colour, Colour initColor) => NotBuilt.Yet();
    public static void destroyHurtColorShine(Drawable sp, Drawable? whiteSp, Colour initColor, bool isNoWhite) => NotBuilt.Yet();
    public static void setHurtColor(Drawable sp, Colour initColor) => NotBuilt.Yet();
    public static void setColor(Drawable sp, int colour, Colour initColor) => NotBuilt.Yet();
    public static void checkMaterial(Drawable sp) => NotBuilt.Yet();
}
