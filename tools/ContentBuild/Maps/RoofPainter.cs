/*
 * Builds the picture of one house as svg text and lets Drawings.Compose turn that into pixels.
 * Draw writes the front wall first and then one of two roofs, Across or AwayFromUs, since svg
 * paints later elements over earlier ones. Both roofs lay two slopes with Slope, which picks the
 * surface, and put edges and lanterns on top. The text gathers in _body and the random choices
 * come from _dice, so the order of calls decides both what hides what and which choices fall
 * where. Lengths count from the upper left corner of the covered area, with y growing towards the
 * viewer.
 */
using System.Globalization;
using System.Numerics;
using System.Text;
using ContentBuild.Art;
using Engine;
using Box = ContentBuild.Art.Box;

namespace ContentBuild.Maps;

/// <summary>A house beside the road.</summary>
/// <param name="Covered">The area that the picture covers: the roof and the house's front.</param>
/// <param name="RunsNorth">Whether the ridge runs away from the viewer, so that the gable faces him.</param>
/// <param name="HasLantern">Whether a lantern, a row of windows, sits on a ridge that runs from left to right.</param>
internal sealed record Roof(
    Footprint Covered,
    float Front,
    string Skin,
    bool RunsNorth,
    bool HasLantern,
    bool IsTiled
)
{
    /// <summary>
    /// MapSite.Dice gets this text, so it holds each property that shapes the picture, and the
    /// invariant culture keeps it alike on machines that write decimals with a comma.
    /// </summary>
    public override string ToString() =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{Covered.Left} {Covered.Low} {Covered.Right} {Covered.High} {Front} {Skin} {RunsNorth} {HasLantern} {IsTiled}"
        );
}

/// <summary>
/// Make a new painter for each picture: _body is not emptied, so a second Draw would add to the
/// first. The colours must contain "roof", and also Palette.DarkWall for a gable above a visible
/// front.
/// </summary>
internal sealed class RoofPainter(IReadOnlyDictionary<string, string> colours, Roof roof)
{
    // All lengths are in drawing units
    private const float Unit = Units.PerWorldUnit,
        Margin = 40,
        Board = 15,
        Sheet = 58,
        TileDepth = 44,
        TileWidth = 62,
        Pane = 84,
        BetweenWindows = 190;

    /// <summary>
    /// A front must be higher than this to get two storeys. At 330 the upper one has 330 - 232 = 98
    /// units, which leaves its windows 98 - 74 = 24 units of height.
    /// </summary>
    private const float TwoStoreys = 330;

    /// <summary>
    /// Extra space at the top for the lantern, which rises 84 units above the ridge. With Margin
    /// the view has 100 units there, enough even for a ridge close to 0.
    /// </summary>
    private const float AboveRoof = 60;

    /// <summary>
    /// Colours are written without "#", because Shape and Line put it in front.
    /// </summary>
    private const string Ink = "1a1422",
        Frame = "2f2740",
        Lamplight = "ffc878",
        DarkPane = "55688e";

    private readonly StringBuilder _body = new();
    /// <summary>
    /// One sequence serves the whole picture: adding, removing or moving a call to Next changes the
    /// choices that follow it.
    /// </summary>
    private readonly Random _dice = MapSite.Dice(roof.ToString());
    /// <summary>
    /// The eave is where the roof ends and the front begins, and the foot is the ground. With a
    /// depth of 6 and a front of 2, they lie 4 and 6 world units down.
    /// </summary>
    private readonly float _wide = roof.Covered.Width * Unit,
        _eave = (roof.Covered.Depth - roof.Front) * Unit,
        _foot = roof.Covered.Depth * Unit;

    /// <summary>Draws the roof with one pixel for two drawing units. The pivot is the upper left corner.</summary>
    public Pixels Draw(Drawings drawings)
    {
        _body.Append("<g filter=\"url(#big)\">");
        Front();
        if (roof.RunsNorth)
            AwayFromUs();
        else
            Across();
        _body.Append("</g>");
        return drawings.Compose(
            _body.ToString(),
            new Box(-Margin, -Margin - AboveRoof, _wide + 2 * Margin, _foot + 2 * Margin + AboveRoof),
            colours,
            scale: 0.5f
        );
    }

    private void Front()
    {
        // No front is left when the roof reaches down to the foot; Gutter and AwayFromUs make the
        // same test.
        float high = _foot - _eave;
        if (high <= 0)
            return;
        // an inner svg cuts off what lies outside it; Svg.Skia ignores clip paths below a filter
        Add($"<svg x=\"0\" y=\"{_eave:0}\" width=\"{_wide:0}\" height=\"{high:0}\">");
        // The inner svg counts y from the eave, so y = high puts the origin of the skin on the
        // ground and only what lies above it shows. The last copy may stick out to the right,
        // where it is cut off.
        for (int k = 0; k * WallPainter.SkinWidth < _wide; k++)
            Add($"<use href=\"{roof.Skin}\" x=\"{k * WallPainter.SkinWidth}\" y=\"{high:0}\"/>");
        _body.Append("</svg>");
        // Up to 120 units the wall stays blank, and up to 330 it gets one row of windows. A wall
        // 600 wide has them at 110 and 300, as 490 is past the limit of 450.
        if (high > TwoStoreys)
            Storeys();
        else if (high > 120)
            for (float x = 110; x < _wide - 150; x += BetweenWindows)
                Window(x, _eave + 42, high - 90);
        // The shadow of the eave is 34 units deep and so ends just where the frames of a single
        // row begin, at 42 - 8.
        Shape($"M0 {_eave:0}H{_wide:0}v34H0Z", Ink, cover: 0.4f);
    }

    private void Storeys()
    {
        const float Storey = 232,
            Sill = 74;
        // At least one column remains on a narrow wall, and the door takes it. A wall 650 wide
        // gets (int)(590 / 190) = 3 columns, with the door in column 0, 1 or 2.
        int windows = Math.Max(1, (int)((_wide - 60) / BetweenWindows)),
            door = _dice.Next(windows);
        // Centres the row: at 650 wide with 3 columns, first is (650 - 380 - 84) / 2 = 93, and 93
        // units are also left on the right.
        float first = (_wide - (windows - 1) * BetweenWindows - Pane) / 2,
            floor = _foot - Storey;
        Shape($"M0 {floor:0}H{_wide:0}v12H0Z", Ink, cover: 0.3f);
        for (int i = 0; i < windows; i++)
        {
            float x = first + i * BetweenWindows;
            // Upper windows end 24 units above the floor line. Those below are 232 - 42 - 74 = 116
            // high and end at the sill, 74 above the ground.
            Window(x, _eave + 50, floor - _eave - 74);
            if (i == door)
                Door(x + Pane / 2);
            else
                Window(x, floor + 42, Storey - 42 - Sill);
        }
    }

    /// <summary>
    /// x and y give the upper left corner of the glass; the frame reaches 8 units further on each
    /// side. The bar comes last so that the glass doesn't cover it.
    /// </summary>
    private void Window(float x, float y, float high)
    {
        Shape($"M{x - 8:0} {y - 8:0}h{Pane + 16:0}v{high + 16:0}h{-Pane - 16:0}Z", Frame);
        Shape($"M{x:0} {y:0}h{Pane:0}v{high:0}h{-Pane:0}Z", _dice.Next(3) == 0 ? Lamplight : DarkPane);
        Shape($"M{x + Pane / 2 - 3:0} {y:0}h6v{high:0}h-6Z", Frame);
    }

    private void Door(float middle)
    {
        // With its frame the door is 214 high, which keeps it under the floor line, whose lower
        // edge is 220 above the ground.
        const float Half = 50,
            High = 206;
        Shape($"M{middle - Half - 10:0} {_foot:0}v{-High - 8:0}h{2 * Half + 20:0}v{High + 8:0}Z", Frame);
        // The leaf is 172 high and the lit pane above it begins at 182, so 10 units of frame show
        // between them.
        Shape($"M{middle - Half:0} {_foot:0}v{-High + 34:0}h{2 * Half:0}v{High - 34:0}Z", Tone(1.2f));
        Shape($"M{middle - Half:0} {_foot - High:0}h{2 * Half:0}v24h{-2 * Half:0}Z", Lamplight);
        foreach (float panel in new[] { 150, 78 })
            Shape(
                $"M{middle - Half + 16:0} {_foot - panel:0}h{2 * Half - 32:0}v48h{-2 * Half + 32:0}Z",
                Tone(0.8f)
            );
        Shape($"M{middle - Half - 20:0} {_foot - 12:0}h{2 * Half + 40:0}v12h{-2 * Half - 40:0}Z", Tone(1.5f));
    }

    /// <summary>The ridge runs from left to right.</summary>
    private void Across()
    {
        // The far slope gets 40% of the depth and the near one 60%. Sheets puts windows only in
        // slopes longer than 240, so the near slope has them when _eave is above 400, the far one
        // above 600.
        float ridge = _eave * 0.4f;
        Slope(new(0, ridge), new(_wide, ridge), new(_wide, 0), new(0, 0), light: 1.16f);
        Slope(new(0, ridge), new(_wide, ridge), new(_wide, _eave), new(0, _eave), light: 0.94f);
        Plank(new(0, 0), new(0, _eave), light: 1.42f);
        // An upright plank grows to the right from its x, so this one starts a board's width
        // inside the edge.
        Plank(new(_wide - Board, 0), new(_wide - Board, _eave), light: 0.72f);
        // The lantern sits over the ridge and takes the place of the ridge cap and its shadow.
        if (roof.HasLantern)
            Lantern(ridge);
        else
        {
            Shape($"M0 {ridge - 9:0}H{_wide:0}v18H0Z", Tone(1.5f));
            Shape($"M0 {ridge + 9:0}H{_wide:0}v9H0Z", Ink, cover: 0.35f);
        }
        Gutter(from: 0, _wide);
    }

    /// <summary>The gable faces the viewer.</summary>
    private void AwayFromUs()
    {
        // The gable is 17% of the width high, 102 for a width of 600, and stops growing at 120.
        // The ridge ends that far above the eave, so ridge and eaves are equally long.
        float middle = _wide / 2,
            rise = MathF.Min(_wide * 0.17f, 120);
        Vector2 far = new(middle, 0),
            near = new(middle, _eave - rise);
        Slope(far, near, new(0, _eave), new(0, rise), light: 1.16f);
        Slope(far, near, new(_wide, _eave), new(_wide, rise), light: 0.8f);
        Shape($"M{middle - 9:0} 0h18V{near.Y:0}h-18Z", Tone(1.5f));
        Shape($"M{middle + 9:0} 0h9V{near.Y:0}h-9Z", Ink, cover: 0.35f);
        Plank(new(0, rise), new(0, _eave), light: 1.42f);
        Plank(new(_wide - Board, rise), new(_wide - Board, _eave), light: 0.62f);
        // HasLantern plays no part here: a roof without tiles gets a lantern if LanternAway finds
        // enough room.
        if (!roof.IsTiled)
            LanternAway(middle, far: 150, near.Y - 90);
        if (_foot - _eave <= 0)
            return;
        // Fills the triangle between the two slopes and the front. The slanting planks follow last
        // and cover its seams with the slopes.
        Shape($"M0 {_eave:0}L{middle:0} {near.Y:0}L{_wide:0} {_eave:0}Z", colours[Palette.DarkWall]);
        Shape($"M{middle - 34:0} {_eave - 12:0}v{-rise * 0.36f:0}h68v{rise * 0.36f:0}Z", Frame);
        Shape($"M{middle - 26:0} {_eave - 12:0}v{-rise * 0.36f + 8:0}h52v{rise * 0.36f - 8:0}Z", Lamplight);
        Plank(new(0, _eave), near, light: 1.42f);
        Plank(near, new(_wide, _eave), light: 1.1f);
    }

    /// <summary>The ridge goes from a to b, and the eaves from d to c.</summary>
    private void Slope(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float light)
    {
        // A plain coat lies under the pattern, which doesn't cover everything. The light band
        // below the ridge and the dark one above the eaves come afterwards, so that they tint the
        // pattern too.
        Fill(a, b, c, d, Tone(light));
        var (length, down) = (Vector2.Distance(a, b), Vector2.Distance(a, d));
        if (roof.IsTiled)
            Tiles(At, length, down, light);
        else if (roof.RunsNorth)
            Waves(At, length, down, light);
        else
            Sheets(At, length, down, light);
        Fill(a, b, At(1, 0.12f), At(0, 0.12f), Tone(light * 1.25f), cover: 0.35f);
        Fill(At(0, 0.8f), At(1, 0.8f), c, d, Tone(light * 0.6f), cover: 0.3f);

        // Turns shares of the slope into a point: (0, 0) is a, (1, 0) is b, (1, 1) is c and (0, 1)
        // is d. The patterns use it to follow a slope of any shape.
        Vector2 At(float along, float below) =>
            Vector2.Lerp(Vector2.Lerp(a, b, along), Vector2.Lerp(d, c, along), below);
    }

    private void Sheets(Func<float, float, Vector2> at, float length, float down, float light)
    {
        // A length of 600 gives 10 sheets of 60. The first window falls on sheet 2, 3 or 4 and
        // later ones 5 to 7 sheets on, but not on the last sheet.
        int sheets = Math.Max(2, (int)(length / Sheet)),
            window = 2 + _dice.Next(3);
        bool isLong = down > 240;
        for (int i = 0; i < sheets; i++)
        {
            Vector2 Place(float along, float below) => at(along / sheets, below);
            if (isLong && i == window && i < sheets - 1)
            {
                string glass = _dice.Next(3) == 0 ? Lamplight : "5a6a8e";
                Fill(Place(i, 0.28f), Place(i + 1, 0.28f), Place(i + 1, 0.78f), Place(i, 0.78f), Frame);
                // Runs for 0.3, 0.46 and 0.62: three panes, the last ending at 0.75, inside the
                // frame that ends at 0.78.
                for (float k = 0.3f; k < 0.75f; k += 0.16f)
                    Fill(
                        Place(i + 0.14f, k),
                        Place(i + 0.86f, k),
                        Place(i + 0.86f, k + 0.13f),
                        Place(i + 0.14f, k + 0.13f),
                        glass
                    );
                window += 5 + _dice.Next(3);
            }
            else if (_dice.Next(9) == 0)
                Fill(
                    Place(i, 0.05f),
                    Place(i + 1, 0.05f),
                    Place(i + 1, 1),
                    Place(i, 1),
                    Tone(light * 1.1f),
                    cover: 0.8f
                );
            // The first sheet has no seam on its left, as the slope itself ends there.
            if (i == 0)
                continue;
            Line(Place(i, 0), Place(i, 1), Tone(light * 0.7f), wide: 8);
            Line(Place(i - 0.1f, 0), Place(i - 0.1f, 1), Tone(light * 1.24f), wide: 4);
        }
        if (isLong)
            Line(at(0, 0.55f), at(1, 0.55f), Tone(light * 0.74f), wide: 5);
    }

    /// <summary>Draws narrow grooves.</summary>
    private void Waves(Func<float, float, Vector2> at, float length, float down, float light)
    {
        const float Wave = 24;
        int waves = (int)(length / Wave),
            courses = Math.Max(2, (int)(down / 130));
        // Patches are 7 waves wide and one course high, and about one in three is lightened. With
        // 20 waves they start at 0, 7 and 14, and the last is cut to 1 instead of 21 / 20.
        for (int course = 0; course < courses; course++)
        for (int wave = 0; wave < waves; wave += 7)
        {
            if (_dice.Next(3) != 0)
                continue;
            var (top, foot) = ((float)course / courses, (course + 1f) / courses);
            var (from, to) = ((float)wave / waves, Math.Min(1, (wave + 7f) / waves));
            Fill(at(from, top), at(to, top), at(to, foot), at(from, foot), Tone(light * 1.12f), cover: 0.5f);
        }
        var grooves = new StringBuilder();
        for (int wave = 1; wave < waves; wave++)
        {
            var (top, foot) = (at((float)wave / waves, 0), at((float)wave / waves, 1));
            grooves.Append(CultureInfo.InvariantCulture, $"M{top.X:0} {top.Y:0}L{foot.X:0} {foot.Y:0}");
        }
        Add($"<path d=\"{grooves}\" stroke=\"#{Tone(light * 0.92f)}\" stroke-width=\"7\" fill=\"none\"/>");
        // The counter is a float because course / courses would otherwise be a division of
        // integers and give 0.
        for (float course = 1; course < courses; course++)
        {
            Line(at(0, course / courses), at(1, course / courses), Tone(light * 0.6f), wide: 11);
            Line(
                at(0, (course - 0.06f) / courses),
                at(1, (course - 0.06f) / courses),
                Tone(light * 1.25f),
                wide: 6
            );
        }
    }

    private void Tiles(Func<float, float, Vector2> at, float length, float down, float light)
    {
        int rows = Math.Max(3, (int)(down / TileDepth)),
            columns = Math.Max(4, (int)(length / TileWidth));
        for (int row = 0; row < rows; row++)
        {
            // The curve passes halfway between its ends and its control point, so a bulge of 0.55
            // rows makes a tile hang 0.275 rows below its row.
            var (top, foot, bulge) = ((float)row / rows, (row + 1f) / rows, (row + 1.55f) / rows);
            var edge = new StringBuilder();
            // Odd rows start half a tile to the left and hold one tile more. The limits 0 and 1
            // below cut their outer tiles in half.
            for (float column = -(row % 2) * 0.5f; column < columns; column++)
            {
                float left = Math.Max(column / columns, 0),
                    right = Math.Min((column + 1) / columns, 1);
                if (_dice.Next(4) == 0)
                    Fill(
                        at(left, top),
                        at(right, top),
                        at(right, foot),
                        at(left, foot),
                        Tone(light * Age()),
                        cover: 0.7f
                    );
                var (from, low, to) = (at(left, foot), at((left + right) / 2, bulge), at(right, foot));
                edge.Append(
                    CultureInfo.InvariantCulture,
                    $"M{from.X:0} {from.Y:0}Q{low.X:0} {low.Y:0} {to.X:0} {to.Y:0}"
                );
            }
            // The last row gets no edge, since its curves would hang over the eave.
            if (row < rows - 1)
                Add(
                    $"<path d=\"{edge}\" stroke=\"#{Tone(light * 0.62f)}\" stroke-width=\"7\" fill=\"none\"/>"
                );
        }

        float Age() => _dice.Next(2) == 0 ? 0.86f : 1.16f;
    }

    private void Lantern(float ridge)
    {
        const float Pane = 62,
            High = 56;
        // At a width of 1000 the lantern runs from 120 to 880 and has 10 panes, one each 71 units
        // from 130 on.
        float left = MathF.Min(150, _wide * 0.12f),
            right = _wide - left;
        Shape($"M{left:0} {ridge + 30:0}H{right + 26:0}v26H{left:0}Z", Ink, cover: 0.35f);
        Shape($"M{left:0} {ridge - 66:0}H{right:0}V{ridge + 34:0}H{left:0}Z", Frame);
        for (float x = left + 10; x + Pane < right; x += Pane + 9)
            Shape(
                $"M{x:0} {ridge - 28:0}h{Pane:0}v{High:0}h{-Pane:0}Z",
                _dice.Next(6) switch
                {
                    0 => Lamplight,
                    1 => "3c4868",
                    _ => DarkPane,
                }
            );
        Shape($"M{left - 12:0} {ridge - 84:0}H{right + 12:0}v44H{left - 12:0}Z", Tone(1.3f));
        Shape($"M{left - 12:0} {ridge - 46:0}H{right + 12:0}v10H{left - 12:0}Z", Tone(0.62f));
    }

    private void LanternAway(float middle, float far, float near)
    {
        const float Half = 92,
            High = 76,
            Pane = 66;
        // The roof must be at least 552 wide and the lantern 264 long. As AwayFromUs passes 150
        // and near.Y - 90, the ridge has to end at 504 or lower in the picture.
        if (near - far < 4 * Pane || _wide < 6 * Half)
            return;
        var (left, right) = (middle - Half, middle + Half);
        Shape($"M{right:0} {far:0}l64 36V{near + 36:0}H{left + 40:0}V{near:0}Z", Ink, cover: 0.35f);
        Shape($"M{left:0} {far - High:0}H{right:0}V{near:0}H{left:0}Z", Frame);
        Shape($"M{left + 12:0} {near - High + 16:0}H{right - 12:0}V{near - 8:0}H{left + 12:0}Z", Lamplight);
        Shape($"M{middle - 4:0} {near - High:0}h8V{near:0}h-8Z", Frame);
        // The side panes stand in strips 34 wide that the lantern's own roof, drawn next, leaves
        // open at both sides.
        for (float y = far - High + 8; y + Pane < near - High; y += Pane + 8)
            foreach (float x in new[] { left + 6, right - 30 })
                Shape($"M{x:0} {y:0}h24v{Pane:0}h-24Z", _dice.Next(5) == 0 ? Lamplight : "6a80a8");
        Shape($"M{left + 34:0} {far - High - 8:0}H{middle:0}V{near - High + 8:0}H{left + 34:0}Z", Tone(1.5f));
        Shape($"M{middle:0} {far - High - 8:0}H{right - 34:0}V{near - High + 8:0}H{middle:0}Z", Tone(1.05f));
    }

    private void Gutter(float from, float to)
    {
        if (_foot - _eave <= 0)
            return;
        Shape($"M{from - 10:0} {_eave - 4:0}H{to + 10:0}v17H{from - 10:0}Z", Tone(0.55f));
        Shape($"M{from - 10:0} {_eave - 4:0}H{to + 10:0}v5H{from - 10:0}Z", Tone(1.4f));
    }

    private string Tone(float factor) => Palette.Times(colours["roof"], factor);

    private void Plank(Vector2 from, Vector2 to, float light)
    {
        // An upright plank has from.X as its left edge, while a slanting one has the line from -
        // to as its middle.
        if (from.X == to.X)
            Shape($"M{from.X:0} {from.Y:0}h{Board:0}V{to.Y:0}h{-Board:0}Z", Tone(light));
        else
            Line(from, to, Tone(light), Board);
    }

    /// <summary>
    /// Give the corners in order around the edge; otherwise the outline crosses itself.
    /// </summary>
    private void Fill(Vector2 a, Vector2 b, Vector2 c, Vector2 d, string colour, float cover = 1) =>
        Shape($"M{a.X:0} {a.Y:0}L{b.X:0} {b.Y:0}L{c.X:0} {c.Y:0}L{d.X:0} {d.Y:0}Z", colour, cover);

    private void Line(Vector2 from, Vector2 to, string colour, float wide) =>
        Add(
            $"<path d=\"M{from.X:0} {from.Y:0}L{to.X:0} {to.Y:0}\" stroke=\"#{colour}\" stroke-width=\"{wide:0}\" fill=\"none\"/>"
        );

    /// <summary>
    /// Takes a FormattableString so that the numbers are still unformatted here: a decimal comma
    /// from the current culture would spoil the svg.
    /// </summary>
    private void Shape(FormattableString path, string colour, float cover = 1) =>
        Add(
            $"<path d=\"{path.ToString(CultureInfo.InvariantCulture)}\" fill=\"#{colour}\" fill-opacity=\"{cover:0.00}\"/>"
        );

    private void Add(FormattableString text) => _body.Append(text.ToString(CultureInfo.InvariantCulture));
}
