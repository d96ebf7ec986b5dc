/*
 * Keeps a button's picture, label and key cap in step with its state. Touches come in through
 * Look, which starts the motion, while changes of Usable or Refuses call Show directly. Show works
 * out everything anew from the current state.
 */
namespace Engine;

public sealed partial class Button
{
    [CopiedToClones]
    private string? _art;

    /// <summary>The picture that the button itself has last given to its image.</summary>
    [CopiedToClones]
    private string? _shownArt;
    private bool _down;

    private void Look(bool down)
    {
        if (_down == down)
            return;
        _down = down;
        if (Object.Find<Widget>() is { } widget && _usable)
        {
            if (down)
                World.Interface.Motions.Press(widget);
            else
                World.Interface.Motions.Release(widget);
        }
        Show();
    }

    private void Show()
    {
        if (Object.Find<Image>() is { } image && (DownArt.Length > 0 || OffArt.Length > 0))
        {
            // A picture that differs from the last one set here came from elsewhere, so it becomes
            // the normal one. This must be checked before the assignment below overwrites it.
            if (image.Art != _shownArt)
                _art = image.Art;
            image.Art = _shownArt =
                !IsLit && OffArt.Length > 0 ? OffArt
                : _down && DownArt.Length > 0 ? DownArt
                : _art!;
        }
        Word?.Greyed = !IsLit;
        Caption?.Motion = _down && IsLit ? Motion.None with { Shift = new(0, -2) } : Motion.None;
        ShowKeyCap();
    }

    /// <summary>
    /// A first key other than Enter shows the cap while the button is lit; otherwise only IsAnswer
    /// does.
    /// </summary>
    private void ShowKeyCap() =>
        Object.Child("keycap")?.Active = Keys is [not Key.Enter, ..] ? IsLit : IsAnswer;

    /// <summary>
    /// Only a label that was found is kept; after a null the next call searches again.
    /// </summary>
    private Label? Word =>
        Caption
        ?? (
            field ??=
                Object
                    .AllBelow<Label>()
                    .FirstOrDefault(label =>
                        label.Object.Name == "word" && label.Object.FindInParents<Button>() == this // a large button may hold smaller ones with labels of their own
                    )
                ?? OnlyLabel()
        );

    private Label? OnlyLabel()
    {
        // Two are enough to see that the choice is ambiguous.
        var labels = Object.Children.Select(child => child.Find<Label>()).OfType<Label>().Take(2).ToArray();
        return labels.Length == 1 ? labels[0] : null;
    }
}
