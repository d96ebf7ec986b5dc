namespace Engine;

/// <summary>Area and View are both null for a veil, the dark cover behind a panel.</summary>
internal readonly record struct Met(
    SceneObject Object,
    TouchArea? Area = null,
    ScrollView? View = null,
    bool IsKnob = false
);

/// <summary>Finds the widget that a finger touches, among all that are shown.</summary>
internal sealed class Foremost(WidgetList shown)
{
    public Met? At(Vector2 at)
    {
        var entries = shown.Entries;
        for (int i = entries.Length - 1; i >= 0; i--)
        {
            ref readonly var entry = ref entries[i];
            if (entry.VeilOf is { } veil)
                return new(veil.Object);
            if (entry.Clip is { } clip && !clip.Contains(at))
                continue;
            if (entry is { Widget: ScrollView bar, IsDrawnOverChildren: true } && bar.HasKnobAt(at))
                return new(bar.Object, View: bar, IsKnob: true);
            if (entry.Touch is { Touchable: true, IsSwitchedOn: true } touch && touch.Meets(at))
                return new(touch.Object, touch, touch.Object.FindInParents<ScrollView>());
            if (
                entry is { Widget: ScrollView view, IsDrawnOverChildren: false }
                && view.Area.Contains(view.Object.ToLocal(at))
            )
                return new(view.Object, View: view);
        }
        return null;
    }

    /// <summary>Whether no picture lies between a point and the veil of a panel.</summary>
    public bool IsBeside(Panel panel, Vector2 at)
    {
        var entries = shown.Entries;
        for (int i = entries.Length - 1; i >= 0 && entries[i].VeilOf != panel; i--)
        {
            if (entries[i].Widget is not Image image || (image.Art.Length == 0 && image.PlainColour == null))
                continue;
            if (entries[i].Clip?.Contains(at) != false && image.Area.Contains(image.Object.ToLocal(at)))
                return false;
        }
        return true;
    }

    /// <summary>Returns the scroll view that the wheel turns at this point.</summary>
    public ScrollView? ViewAt(Vector2 at)
    {
        var entries = shown.Entries;
        for (int i = entries.Length - 1; i >= 0 && entries[i].VeilOf == null; i--)
            if (entries[i].Widget is ScrollView view && view.Area.Contains(view.Object.ToLocal(at)))
                return view;
        return null;
    }

    /// <summary>Whether no veil (the dark cover behind a window) lies in front of an area.</summary>
    public bool Reaches(TouchArea area)
    {
        var entries = shown.Entries;
        for (int i = entries.Length - 1; i >= 0 && entries[i].VeilOf == null; i--)
            if (entries[i].Touch == area)
                return true;
        return false;
    }
}
