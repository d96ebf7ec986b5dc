using System.Globalization;

namespace Engine;

/// <summary>The elements of layout files: which components each of them makes, and what their words mean.</summary>
internal static class Widgets
{
    private delegate Widget Maker(SceneObject o, LayoutElement words);

    private static readonly Dictionary<string, Maker> Makers = new()
    {
        ["Window"] = Picture,
        ["Panel"] = Picture,
        ["Template"] = Picture,
        ["Sprite"] = Picture,
        ["Space"] = (o, _) => Attach(o, new Widget()),
        ["Label"] = Text,
        ["Button"] = Key,
        ["Bar"] = Gauge,
        ["Input"] = Field,
        ["Joystick"] = Stick,
        ["Puppet"] = (o, words) =>
            Attach(
                o,
                new Puppet
                {
                    Kind = words["figure"] ?? "",
                    RestState = words["state"] ?? "idle",
                    MostZoom = words.Number("zoom", otherwise: 2.4f),
                }
            ),
        ["Row"] = (o, words) => Line(o, words, vertical: false),
        ["Column"] = (o, words) => Line(o, words, vertical: true),
        ["Grid"] = (o, words) =>
            Attach(
                o,
                new Grid
                {
                    Columns = (int)words.Number("columns", otherwise: 0),
                    Cell = words.Pair("cell") ?? new(68),
                    SkipHidden = words["skip"] != "no",
                    FromRight = words["from"] == "right",
                }
            ),
        ["Scroll"] = (o, words) =>
            Attach(
                o,
                new ScrollView
                {
                    Vertical = words["direction"] != "horizontal",
                    BarArt = words["track"] ?? "",
                    KnobArt = words["knob"] ?? "",
                }
            ),
    };

    public static Widget Make(string element, SceneObject o, LayoutElement words) =>
        Makers.TryGetValue(element, out var make)
            ? make(o, words)
            : throw new FormatException($"no element {element} on {o.Path}");

    private static T Attach<T>(SceneObject o, T component)
        where T : Component
    {
        o.Attach(component);
        return component;
    }

    private static Image Picture(SceneObject o, LayoutElement words)
    {
        var image = Attach(
            o,
            new Image
            {
                Art = words["art"] ?? "",
                ArtScale = words.Number("zoom", otherwise: 1),
                KeepsShape = words.Yes("keep"),
                PlainColour = words["paint"] == null ? null : words.Colour("paint", Colour.White),
                Filled = words.Number("filled", otherwise: 1),
                FillsFrom = words.Choice("from", Side.Left),
            }
        );
        if (words["pivot"] == "art" && image.Picture is { } art)
            (image.Pivot, image.StandsOnPivot) = (
                new(art.Pivot.X / art.Width, 1 - art.Pivot.Y / art.Height),
                true
            );
        if (words["frames"] is { } frames)
            Attach(
                o,
                new FrameAnimation
                {
                    Frames = frames,
                    Count = (int)words.Number("count", otherwise: 1),
                    FrameSeconds = words.Number("frame", otherwise: 0.08f),
                }
            );
        return image;
    }

    private static Label Text(SceneObject o, LayoutElement words)
    {
        var label = Attach(o, new Label());
        Write(label, words);
        label.GrowsParent = words.Yes("grows");
        return label;
    }

    private static void Write(Label label, LayoutElement words)
    {
        var font = (words["font"] ?? "Bold 14").AsSpan();
        int cut = font.IndexOf(' ');
        label.Style = new(
            Enum.Parse<Face>(font[..cut]),
            float.Parse(font[(cut + 1)..], CultureInfo.InvariantCulture),
            OutlineWidth: words.Number("ink", otherwise: 0),
            Spacing: words.Number("spacing", otherwise: 0),
            LineHeight: words.Number("lead", otherwise: 1.5f)
        );
        label.Align = words.Choice("align", Align.Middle);
        label.TwoCharacterSpacing = words.Number("pairspacing", otherwise: 0);
        label.MostLines = (int)words.Number("lines", otherwise: 1);
        label.Tint = words.Colour("colour", Colour.Parse("FFF3DC"));
        label.Text = (words["text"] ?? "").Replace("\\n", "\n");
    }

    private static Image Key(SceneObject o, LayoutElement words)
    {
        var image = Picture(o, words);
        var button = Attach(o, new Button { DownArt = words["down"] ?? "", OffArt = words["off"] ?? "" });
        if (words.Yes("gleam"))
            Attach(
                new SceneObject(o.World, "gleam", o),
                new Gleam
                {
                    Place = new()
                    {
                        Left = 5,
                        Top = 3,
                        Right = 5,
                        Bottom = 8,
                    },
                }
            );
        if (words["text"] != null || words["caption"] != null)
        {
            button.Caption = Attach(new SceneObject(o.World, "txt", o), new Label());
            Write(button.Caption, words);
            button.Caption.Place = new() { Shift = words.Pair("textshift") ?? default };
        }
        button.Usable = words["usable"] != "no";
        return image;
    }

    private static Image Gauge(SceneObject o, LayoutElement words)
    {
        var image = Picture(o, words);
        Attach(o, new Bar { Fill = image, Value = words.Number("value", otherwise: 1) });
        return image;
    }

    private static Image Field(SceneObject o, LayoutElement words)
    {
        var image = Picture(o, words);
        var field = Attach(
            o,
            new InputField
            {
                Hint = words["hint"] ?? "",
                MostCharacters = (int)words.Number("most", otherwise: 400),
                ManyLines = words.Number("lines", otherwise: 1) != 1,
            }
        );
        var text = new SceneObject(o.World, "txt", o);
        field.Label = Attach(text, new Label());
        Write(field.Label, words);
        field.Label.Place = new() { Fill = true };
        field.Value = words["text"] ?? "";
        return image;
    }

    private static Widget Stick(SceneObject o, LayoutElement words)
    {
        var area = Attach(o, new Widget());
        Attach(
            o,
            new Joystick { Reach = words.Number("reach", otherwise: 50), Follows = words.Yes("follows") }
        );
        return area;
    }

    private static Flow Line(SceneObject o, LayoutElement words, bool vertical) =>
        Attach(
            o,
            new Flow
            {
                Vertical = vertical,
                Gap = words.Number("gap", otherwise: 8),
                Align = words.Choice("align", Align.Middle),
                Glides = words.Yes("glides"),
            }
        );

    /// <summary>The words that every element understands.</summary>
    public static void Dress(Widget widget, LayoutElement words)
    {
        var o = widget.Object;
        var size = words.Pair("size");
        widget.Place = new()
        {
            Left = words.Number("left"),
            Right = words.Number("right"),
            Top = words.Number("top"),
            Bottom = words.Number("bottom"),
            Width = words.Number("width") ?? size?.X,
            Height = words.Number("height") ?? size?.Y,
            At = words.Pair("at"),
            Corner = words["corner"] is { } corner ? Corner(corner) : null,
            Shift = words.Pair("shift") ?? default,
            Fill = words.Yes("fill"),
            Pad = words.Four("pad"),
        };
        if (words["fill"] is not (null or "yes" or "no"))
        {
            var by = words.Four("fill");
            widget.Place = widget.Place with { Left = by.X, Top = by.Y, Right = by.Z, Bottom = by.W };
        }
        if (widget is Label or Flow { Vertical: true } && o.Parent?.Find<ScrollView>() is { Vertical: true })
            widget.Place = FromTheStart(widget.Place);
        if (widget is not Label && words["tint"] != null)
            widget.Tint = words.Colour("tint", Colour.White);
        if (words.Yes("clip"))
            widget.Clips = true;
        if (words.Number("alpha") is { } alpha)
            widget.Alpha = alpha;
        if (words.Pair("scale") is { } scale)
            o.LocalScale = scale;
        o.LocalAngle = -words.Number("turn", otherwise: 0);
        Lift(widget, words);
        if (words.Yes("fades"))
            Attach(o, new Fades());
        if (words["touch"] is { } touch)
            Touch(o, touch, words);
        if (words["key"] is { } keys)
            ButtonOf(o).Keys = KeyNames.Read(keys) ?? throw words.Fault("key", "is no key");
        if (words.Number("spin") is { } speed)
            Attach(
                o,
                new AttachedTween
                {
                    Property = AttachedTween.Kind.Turn,
                    To = new(-360, 0, 0, 0),
                    Seconds = 360 / speed,
                    Loops = true,
                    PlaysAtOnce = true,
                }
            );
    }

    private static Button ButtonOf(SceneObject o) => o.Find<Button>() ?? Attach(o, new Button());

    /// <summary>What grows in a scroll view hangs from its top: nothing above the start could be reached.</summary>
    private static Placement FromTheStart(Placement place)
    {
        if (place.At != null || place.Corner != null || (place.Bottom != null && place.Top == null))
            return place;
        if (place is { Width: null, Left: null, Right: null })
            place = place with { Left = 0, Right = 0 };
        return place with { Top = place.Top ?? 0, Bottom = null, Fill = false };
    }

    /// <summary>
    /// A window with a depth gets a panel, and so does anything with a veil or a plus in front of its depth;
    /// elsewhere the depth orders widgets inside theirs.
    /// </summary>
    private static void Lift(Widget widget, LayoutElement words)
    {
        string? written = words["depth"];
        int depth = (int)words.Number("depth", otherwise: 0);
        bool isRelative = written?[0] == '+';
        bool hasVeil = words["veil"] != null;
        if (!isRelative && !hasVeil && (written == null || words.Element != "Window"))
        {
            widget.Depth = depth;
            return;
        }
        if (isRelative || written == null)
            depth += widget.Object.Parent?.FindInParents<Panel>()?.Depth ?? 0;
        Attach(
            widget.Object,
            new Panel
            {
                Depth = depth,
                VeilDarkness = words.Number("veil", otherwise: 0),
                Pops = words.Yes("pops"),
                ManyFingers = words.Yes("manyfingers"),
            }
        );
    }

    /// <summary>Makes the veil of a panel an object that can be clicked, behind all else in the panel.</summary>
    public static SceneObject Veil(SceneObject panel)
    {
        var o = new SceneObject(panel.World, "veil", panel);
        Attach(o, new Widget { Depth = -short.MaxValue });
        Attach(o, new Button { VeilOf = panel.Get<Panel>() });
        return o;
    }

    private static void Touch(SceneObject o, string touch, LayoutElement words)
    {
        var area = o.Find<TouchArea>() ?? Attach(o, new Button());
        if (touch == "no")
            area.Touchable = false;
        else if (touch != "yes")
            area.LeastSize = words.Pair("touch")!.Value;
    }

    private static Vector2 Corner(string name) =>
        new(
            name.Contains("left") ? -1
                : name.Contains("right") ? 1
                : 0,
            name.Contains("bottom") ? -1
                : name.Contains("top") ? 1
                : 0
        );

    public static void AddTween(SceneObject o, LayoutElement words) =>
        Attach(
            o,
            new AttachedTween
            {
                Property = words.Choice("kind", AttachedTween.Kind.Scale),
                From = words.Four("from"),
                To = words.Four("to"),
                Seconds = words.Number("time", otherwise: 1),
                Ease = words.Choice("ease", Ease.Linear),
                RestSeconds = words.Number("rest", otherwise: 0),
                Loops = words["loop"] != null,
                BackAndForth = words["loop"] == "back",
                PlaysAtOnce = words["play"] != "no",
            }
        );

    /// <summary>Leads a compound widget to its parts, once they exist: children are found by what they are named.</summary>
    public static void Link(Widget widget)
    {
        var o = widget.Object;
        if (o.Find<Joystick>() is { } stick)
        {
            stick.Base = o.Child("base")?.Find<Widget>();
            stick.Knob = o.Child("base/knob")?.Find<Widget>();
        }
    }
}
