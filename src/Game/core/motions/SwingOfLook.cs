namespace EmberWilds;

/// <summary>A swing of how the object's own text or picture looks.</summary>
public abstract class SwingOfLook : Swing
{
    /// <summary>The first way begins with the next frame.</summary>
    protected const float AtOnce = 0.02f;

    /// <summary>1 text, 2 picture in the world, 3 picture in a window.</summary>
    public int type;
    public bool isInit;
    public Label? text;
    public Sprite? sp;
    public Image? uiImage;

    protected Component? Look =>
        type switch
        {
            1 => text,
            2 => sp,
            _ => uiImage,
        };

    public void init()
    {
        if (isInit)
            return;
        isInit = true;
        switch (type)
        {
            case 1:
                text ??= Object.Find<Label>();
                break;
            case 2:
                sp ??= Object.Find<Sprite>();
                break;
            case 3:
                uiImage ??= Object.Find<Image>();
                break;
        }
    }
}
