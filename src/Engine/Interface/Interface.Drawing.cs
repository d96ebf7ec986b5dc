/*
 * Draws the widget tree back to front into a quad batch. Draw fits the root to the screen,
 * collects the tree into the flat list _shown, and then walks that list, where an entry can carry
 * a veil, a widget or both. The order matters: Fit sets the Scale behind View, and HasVeil,
 * FirstSeen and the veil's blur strength all read the collected entries. The arrow keys' choice
 * frame goes on top of everything.
 */
namespace Engine;

public sealed partial class Interface
{
    private static readonly Colour VeilColour = Colour.Parse("140E24");

    private readonly Canvas _canvas = new();
    /// <summary>
    /// Two counters as they stood at the last preload; a change in either, such as (3, 1) to (3,
    /// 2), loads again.
    /// </summary>
    private (int Built, int TimesEmptied) _preloadedFor;

    /// <summary><paramref name="blur"/> is called once, before the lowest window with a veil.</summary>
    public void Draw(QuadBatch batch, Action<float>? blur = null)
    {
        Fit();
        PreloadWindowPictures();
        _shown.Collect(Root, _former.Fading);
        bool hasNewOrder = Veils.PassToComingWindow(_shown.Entries, Motions);
        // The entries still have the old order here, so they are collected anew.
        if (hasNewOrder)
            _shown.Collect(Root, _former.Fading);
        if (!HasVeil)
            _world.Pictures.DelayLongWork();
        _canvas.Begin(batch, _world.Fonts, TextPalette);
        var view = View;
        foreach (ref readonly var entry in _shown.Entries[FirstSeen(_shown.Entries)..])
        {
            if (entry.VeilOf is { } panel)
                DrawVeil(panel, entry.Alpha, ref blur, batch);
            if (entry.Widget is not { } widget)
                continue;
            Draw(widget, entry, view);
            // The former look lies over the new one and thins out: with an entry alpha of 0.8 and
            // 0.5 left, it is drawn at 0.4.
            if (!entry.IsFadingOut && _blend.Before(widget) is var (former, left))
                Draw(former, entry with { Alpha = entry.Alpha * left }, view);
        }
        _canvas.BeginWidget(view, alpha: 1, zoom: 1, flash: 0, clip: null);
        Touches.Choice.Draw(_canvas);
        batch.Clip = null;
    }

    /// <summary>Returns the first entry that can be seen.</summary>
    private static int FirstSeen(ReadOnlySpan<WidgetList.Entry> entries)
    {
        const float Hides = 0.95f;
        // Searches from the front for a finished, nearly opaque veil, since nothing behind it
        // needs drawing. Index 0 needs no test, being the fallback anyway.
        for (int i = entries.Length - 1; i > 0; i--)
            if (entries[i] is { Alpha: >= 1, VeilOf: { VeilDarkness: >= Hides, VeilProgress: >= 1 } })
                return i;
        return 0;
    }

    /// <summary>
    /// Loads the pictures of all windows that were built: after each new window, and after a new scene has emptied
    /// the picture page.
    /// </summary>
    private void PreloadWindowPictures()
    {
        if (_preloadedFor == (Layouts.Built, _world.Pictures.TimesEmptied))
            return;
        _preloadedFor = (Layouts.Built, _world.Pictures.TimesEmptied);
        _world.Pictures.Preload(Root.AllBelow<Image>().Select(image => image.Art));
    }

    private void DrawVeil(Panel panel, float alpha, ref Action<float>? blur, QuadBatch batch)
    {
        if (blur != null)
        {
            // What lies behind the veil must be drawn before it can be blurred.
            batch.Flush();
            blur(Veils.Softness(_shown.Entries));
            // The caller's variable is cleared through the ref, so veils further up don't blur
            // again.
            blur = null;
            _canvas.Begin(batch, _world.Fonts, TextPalette);
        }
        _canvas.BeginWidget(View, alpha, zoom: 1, flash: 0, clip: null);
        _canvas.Fill(new(-_root.Size / 2, _root.Size / 2), VeilColour with { A = panel.DarknessNow });
    }

    private void Draw(Widget widget, in WidgetList.Entry entry, in Matrix3x2 view)
    {
        var clip = entry.Clip is { } box ? box.Through(view) : (Box?)null;
        _canvas.BeginWidget(
            entry.Place * view,
            entry.Alpha,
            entry.Zoom,
            entry.Flash,
            clip is { } c ? new Vector4(c.Low, c.High.X, c.High.Y) : null
        );
        // A widget that throws is caught here, so the remaining entries are still drawn.
        try
        {
            if (entry.IsDrawnOverChildren)
                widget.DrawOver(_canvas);
            else
                widget.Draw(_canvas);
        }
        catch (Exception error)
        {
            widget.Enabled = false; // otherwise its fault would fill the log in every frame
            Log.Error($"drawing {widget.GetType().Name} \"{widget.Object.Path}\", now switched off", error);
        }
    }
}
