/*
 * Builds the components for each element of a layout file. Make looks up the element's name in
 * Makers, and the maker found there attaches the components to the object and returns the widget
 * that stands for the element. Buttons, bars and input fields all start as a Picture and add their
 * own component to the same object. Their texts go on a child object, because WidgetList takes
 * only one widget from each object. Link has to run after the children of a joystick were made.
 */
namespace Engine;

/// <summary>The elements of layout files: which components each of them makes, and what their attributes mean.</summary>
internal static partial class Widgets
{
    /// <summary>
    /// Returns the widget that the shared attributes are then applied to, even where the maker
    /// attaches other components as well.
    /// </summary>
    private delegate Widget Maker(SceneObject o, LayoutElement words);

    /// <summary>
    /// Names are matched with upper and lower case as written. Several names may share a maker, as
    /// Window, Panel, Template and Sprite do.
    /// </summary>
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

    /// <summary>
    /// An unknown name stops the building with an error that tells the object's path, rather than
    /// leaving a gap in the layout.
    /// </summary>
    public static Widget Make(string element, SceneObject o, LayoutElement words) =>
        Makers.TryGetValue(element, out var make)
            ? make(o, words)
            : throw new FormatException($"no element {element} on {o.Path}");

    /// <summary>
    /// Hands the component back with its own type, so that callers can attach and use it in one
    /// expression.
    /// </summary>
    private static T Attach<T>(SceneObject o, T component)
        where T : Component
    {
        o.Attach(component);
        return component;
    }

    /// <summary>
    /// Reads the attributes of a picture for all makers that build on one, so a new attribute here
    /// also holds for buttons, bars and input fields.
    /// </summary>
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
        // The picture's pivot is measured from its top and the widget's from the bottom, so a
        // pivot one fifth down from the top becomes 0.8. Without a loaded picture the widget keeps
        // its usual pivot.
        if (words["pivot"] == "art" && image.Picture is { } art)
            (image.Pivot, image.StandsOnPivot) = (
                new(art.Pivot.X / art.Width, 1 - art.Pivot.Y / art.Height),
                true
            );
        // Without the other two attributes, the animation has a single frame of 0.08 seconds.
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
        LabelWords.Write(label, words);
        label.GrowsParent = words.Yes("grows");
        return label;
    }

    /// <summary>
    /// Returns the image and not the button, since it is the image that gets the place, tint and
    /// depth of the element.
    /// </summary>
    private static Image Key(SceneObject o, LayoutElement words)
    {
        var image = Picture(o, words);
        var button = Attach(o, new Button { DownArt = words["down"] ?? "", OffArt = words["off"] ?? "" });
        if (words.Yes("gleam"))
            AddGleam(o);
        // A button with neither attribute gets no child object, and its Caption stays unset.
        if (words["text"] != null || words["caption"] != null)
        {
            button.Caption = Attach(new SceneObject(o.World, "txt", o), new Label());
            LabelWords.Write(button.Caption, words);
            // Comes after the label's words were read, so this place is the one that counts.
            // Without textshift the shift is 0 0.
            button.Caption.Place = new() { Shift = words.Pair("textshift") ?? default };
        }
        // A button is usable unless the word is exactly no, while the three settings below are off
        // unless it is yes.
        button.Usable = words["usable"] != "no";
        button.CallsForEnter = words.Yes("calls");
        button.WantsSecondEnter = words.Yes("twice");
        button.ComesLast = words.Yes("last");
        return image;
    }

    private static void AddGleam(SceneObject button) =>
        Attach(
            new SceneObject(button.World, "gleam", button),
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

    /// <summary>
    /// The bar works on the very image that shows it. Without a value it starts at 1.
    /// </summary>
    private static Image Gauge(SceneObject o, LayoutElement words)
    {
        var image = Picture(o, words);
        Attach(o, new Bar { Fill = image, Value = words.Number("value", otherwise: 1) });
        return image;
    }

    private static Image Field(SceneObject o, LayoutElement words)
    {
        var image = Picture(o, words);
        // The number of lines itself isn't kept: lines="3" and lines="5" both only allow more than
        // one.
        var field = Attach(
            o,
            new InputField
            {
                Hint = words["hint"] ?? "",
                MostCharacters = (int)words.Number("most", otherwise: 400),
                ManyLines = words.Number("lines", otherwise: 1) != 1,
            }
        );
        // The text needs an object of its own, as a label next to the image on the same object
        // would not be drawn.
        var text = new SceneObject(o.World, "txt", o);
        field.Label = Attach(text, new Label());
        LabelWords.Write(field.Label, words);
        field.Label.Place = new() { Fill = true };
        field.Value = words["text"] ?? "";
        return image;
    }

    /// <summary>
    /// The plain widget draws nothing and only gives the joystick a rectangle. Base and knob are
    /// children that don't exist yet, so Link fills them in later.
    /// </summary>
    private static Widget Stick(SceneObject o, LayoutElement words)
    {
        var area = Attach(o, new Widget());
        Attach(
            o,
            new Joystick { Reach = words.Number("reach", otherwise: 50), Follows = words.Yes("follows") }
        );
        return area;
    }

    /// <summary>
    /// Makes rows and columns alike; they differ only in the direction that the table passes in.
    /// </summary>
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

    /// <summary>
    /// The object must already have its Panel, which the button is tied to. The lowest depth,
    /// -32767, puts this child behind the panel's other widgets, so that they are touched first.
    /// Its widget draws nothing; the darkness comes from the entry that WidgetList adds for the
    /// panel.
    /// </summary>
    public static SceneObject Veil(SceneObject panel)
    {
        var o = new SceneObject(panel.World, "veil", panel);
        Attach(o, new Widget { Depth = -short.MaxValue });
        Attach(o, new Button { VeilOf = panel.Get<Panel>() });
        return o;
    }

    /// <summary>
    /// The tween goes on the given object, while its settings come from the attributes passed in.
    /// </summary>
    public static void AddTween(SceneObject o, LayoutElement words) => Attach(o, TweenWords.Read(words));

    /// <summary>Gives a joystick its base and its knob, once they exist.</summary>
    public static void Link(Widget widget)
    {
        var o = widget.Object;
        if (o.Find<Joystick>() is { } stick)
        {
            // The knob is looked for inside the base. A child that is missing leaves null here and
            // is no error.
            stick.Base = o.Child("base")?.Find<Widget>();
            stick.Knob = o.Child("base/knob")?.Find<Widget>();
        }
    }
}
