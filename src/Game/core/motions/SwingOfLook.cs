/*
 * Finds the text, sprite or image that a swing changes, as type says. Subclasses call init when
 * they are switched on and then read Look, which can still be null.
 */
namespace EmberWilds;

public abstract class SwingOfLook : Swing
{
    protected const int OfText = 1,
        OfSprite = 2,
        OfImage = 3;

    public int type;
    public bool isInit;
    public Label? text;
    public Sprite? sp;
    public Image? uiImage;

    /// <summary>
    /// Any type other than 1 or 2 gives uiImage, but init searches for an image only with type 3.
    /// </summary>
    protected Component? Look =>
        type switch
        {
            OfText => text,
            OfSprite => sp,
            _ => uiImage,
        };

    /// <summary>
    /// Searches once only, and a field that is already set is kept. Changing type afterwards starts
    /// no new search.
    /// </summary>
    public void init()
    {
        if (isInit)
            return;
        isInit = true;
        switch (type)
        {
            case OfText:
                text ??= Object.Find<Label>();
                break;
            case OfSprite:
                sp ??= Object.Find<Sprite>();
                break;
            case OfImage:
                uiImage ??= Object.Find<Image>();
                break;
        }
    }
}
