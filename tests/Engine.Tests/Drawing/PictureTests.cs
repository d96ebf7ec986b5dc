/*
 * Follows pictures from packed bytes to a place on a page: packing, lookup by name, layering,
 * unpacking in advance, halving, and placing. The page tests have no device and look only at where
 * pictures go: Place either sets U0, V0 and Row or returns false, and the LastDrawnFrame values
 * that the tests set by hand decide what may give way to a new picture. The tests that read a pack
 * write it to a temporary folder first and delete the folder once the pictures are disposed.
 */
namespace Engine.Tests;

public class PictureTests
{
    [Fact]
    public void Pictures_on_a_page_have_gaps_and_start_on_whole_texels_in_every_mip()
    {
        // No picture may start above this line, and the share of filled texels at the end counts
        // only the lines below it.
        const int FirstLine = 1024;
        var page = new PicturePage(device: null, FirstLine);
        // The constant seed gives the same sizes in every run, so a failure can be repeated.
        var chance = new Random(5);
        var pictures = new List<Picture>();
        while (pictures.Count < 4000)
        {
            var picture = new Picture(name: "", chance.Next(4, 220), chance.Next(4, 220), pivot: default);
            if (!page.Place(picture, clearsRowsIdleSince: 0))
                break;
            pictures.Add(picture);
        }

        const int Grid = PicturePage.GridTexels,
            Cells = PicturePage.Size / Grid;
        // One flag for each grid cell of the page, set once a picture's own texels reach into the
        // cell.
        var taken = new bool[Cells, Cells];
        foreach (var picture in pictures)
        {
            int left = (int)(picture.U0 * PicturePage.Size),
                top = (int)(picture.V0 * PicturePage.Size);
            Assert.True(left % Grid == 0 && top % Grid == 0 && top >= FirstLine);
            // The end is rounded up and inclusive, so the loop visits one cell beyond the picture.
            // A height of exactly two cells gives top / Grid + 2 as the last index: two cells of
            // texels and one of gap.
            for (int y = top / Grid; y <= (top + picture.Height + Grid - 1) / Grid && y < Cells; y++)
            for (int x = left / Grid; x <= (left + picture.Width + Grid - 1) / Grid && x < Cells; x++)
            {
                // Gap cells must be free but are not marked, so two neighbours may share one gap.
                bool gap = y * Grid >= top + picture.Height || x * Grid >= left + picture.Width;
                Assert.False(taken[y, x], "pictures touch");
                if (!gap)
                    taken[y, x] = true;
            }
        }
        Assert.InRange(
            pictures.Sum(p => (double)p.Width * p.Height)
                / (PicturePage.Size * (PicturePage.Size - FirstLine)),
            0.45,
            1
        );
    }

    [Fact]
    public void A_full_page_drops_the_row_that_was_drawn_longest_ago()
    {
        var page = new PicturePage(device: null, firstLine: 0);
        var rows = new List<Picture>();
        for (var row = Row(); page.Place(row, clearsRowsIdleSince: 0); row = Row())
        {
            // Place has just set Row, so it is not null here. Picture and row get the same frame,
            // as they would if the picture had been drawn.
            row.LastDrawnFrame = row.Row!.LastDrawnFrame = 10 - rows.Count;
            rows.Add(row);
        }
        Assert.Equal(4, rows.Count);

        // The rows were drawn in the frames 10, 9, 8 and 7
        Assert.False(page.Place(Row(), clearsRowsIdleSince: 7));
        // The limit itself does not count as idle: with 7, the row of frame 7 had to stay. With 9,
        // the rows of frames 8 and 7 both qualify, and only the older one is dropped.
        Assert.True(page.Place(Row(), clearsRowsIdleSince: 9));
        Assert.Equal([true, true, true, false], rows.Select(row => row.HasPlace));

        // Each picture takes a whole row, as its width leaves just one grid step free. Four
        // heights of a quarter page, gap included, fill the page.
        static Picture Row() =>
            new(
                name: "",
                PicturePage.Size - PicturePage.GridTexels,
                PicturePage.Size / 4 - PicturePage.GridTexels,
                pivot: default
            );
    }

    [Fact]
    public void Low_pictures_take_the_place_of_a_tall_one_and_later_give_it_back()
    {
        const int Half = PicturePage.Size / 2 - PicturePage.GridTexels;
        var page = new PicturePage(device: null, firstLine: 0);
        Picture[] tall =
        [
            new(name: "", Half, Half, pivot: default),
            new(name: "", Half * 2, Half, pivot: default),
        ];
        Assert.All(tall, picture => Assert.True(page.Place(picture, clearsRowsIdleSince: 0)));
        // Frame 9 protects the second row from the limit of 5 used below, while the first row is
        // left unmarked and may be cleared.
        tall[1].Row!.LastDrawnFrame = 9;

        // Each is nearly as wide as the page, so no two fit side by side. Their sixteen rows, 1920
        // texels high without gaps, have to go where tall[0] was.
        var low = Enumerable
            .Range(0, 16)
            .Select(_ => new Picture(name: "", Half * 2, 120, pivot: default))
            .ToList();
        Assert.All(low, picture => Assert.True(page.Place(picture, clearsRowsIdleSince: 5)));
        Assert.Equal([false, true], tall.Select(picture => picture.HasPlace));
        Assert.Equal(16, low.Select(picture => picture.Row!.Top).Distinct().Count());

        // None of the low rows is high enough alone, so all sixteen must be cleared and joined to
        // hold the tall picture again.
        Assert.True(page.Place(tall[0], clearsRowsIdleSince: 5));
        Assert.All(low, picture => Assert.False(picture.HasPlace));
        Assert.True(tall[1].HasPlace);
    }

    [Fact]
    public void Two_neighbours_that_are_not_drawn_make_room_for_a_wide_picture()
    {
        const int Quarter = PicturePage.Size / 4;
        var page = new PicturePage(device: null, firstLine: 0);
        var shown = new List<Picture>();
        for (var next = Square(); page.Place(next, clearsRowsIdleSince: 0); next = Square())
        {
            next.LastDrawnFrame = next.Row!.LastDrawnFrame = 9;
            shown.Add(next);
        }
        // The squares fill the page row by row, so index i is in row i / 4 and column i % 4. Thus
        // 5 and 6 are neighbours in the second row, and 9 and 10 in the third.
        Assert.Equal(16, shown.Count);
        (shown[5].LastDrawnFrame, shown[6].LastDrawnFrame) = (5, 4);
        (shown[9].LastDrawnFrame, shown[10].LastDrawnFrame) = (7, 1);
        // Index 12 is idle too, but its only neighbour in the row, 13, was drawn in frame 9, so a
        // wide picture cannot go there.
        shown[12].LastDrawnFrame = 2;

        var wide = Wide();
        // Both pairs are idle for a limit of 8. The choice of 5 and 6 agrees with comparing the
        // later frame of each pair, 5 against 7, although index 10 has been idle longest.
        Assert.True(page.Place(wide, clearsRowsIdleSince: 8));
        Assert.Equal((0.25f, 0.25f), (wide.U0, wide.V0));
        Assert.Equal([5, 6], Enumerable.Range(0, 16).Where(i => !shown[i].HasPlace));
        wide.LastDrawnFrame = 9;
        // With 7 as the limit, index 9 is no longer idle, and the first wide picture was drawn in
        // frame 9, so no idle pair is left.
        Assert.False(page.Place(Wide(), clearsRowsIdleSince: 7));

        static Picture Square() =>
            new(name: "", Quarter - PicturePage.GridTexels, Quarter - PicturePage.GridTexels, pivot: default);
        static Picture Wide() =>
            new(
                name: "",
                Quarter * 2 - PicturePage.GridTexels,
                Quarter - PicturePage.GridTexels,
                pivot: default
            );
    }

    [Fact]
    public void The_place_of_a_picture_that_has_moved_to_another_page_is_used_again()
    {
        const int Half = PicturePage.Size / 2 - PicturePage.GridTexels;
        var page = new PicturePage(device: null, firstLine: 0);
        Picture[] squares = [Square(), Square(), Square(), Square()];
        Assert.All(squares, square => Assert.True(page.Place(square, clearsRowsIdleSince: 0)));
        Assert.False(page.Place(Square(), clearsRowsIdleSince: 0));

        // Nothing on the first page is called here. It has to find out in its next Place that
        // squares[2] now belongs elsewhere.
        new PicturePage(device: null, firstLine: 0).Place(squares[2], clearsRowsIdleSince: 0);
        var low = new Picture(name: "", Half, Half / 4, pivot: default);
        Assert.True(page.Place(low, clearsRowsIdleSince: 0));
        // Index 2 was the first square of the lower half, which is at (0, 0.5). The new picture
        // takes just that room, so the other squares keep theirs.
        Assert.Equal((0, 0.5f), (low.U0, low.V0));
        Assert.All(squares, square => Assert.True(square.HasPlace));

        static Picture Square() => new(name: "", Half, Half, pivot: default);
    }

    [Fact]
    public void When_all_rows_are_in_use_the_rows_with_the_fewest_drawn_pictures_make_room()
    {
        const int Quarter = PicturePage.Size / 4 - PicturePage.GridTexels;
        int[] shownInRow = [3, 2, 1, 4];
        var page = new PicturePage(device: null, firstLine: 0);
        var squares = new Picture[16];
        for (int i = 0; i < squares.Length; i++)
        {
            var square = squares[i] = new(name: "", Quarter, Quarter, pivot: default);
            Assert.True(page.Place(square, clearsRowsIdleSince: 0));
            // For i = 5, column 1 is below the 2 shown in row 1, so it gets frame 9. For i = 6,
            // column 2 is not, so it gets frame 1.
            square.LastDrawnFrame = i % 4 < shownInRow[i / 4] ? 9 : 1;
            // Every row counts as drawn lately, so none is idle as a whole and the plain Place
            // below must fail.
            square.Row!.LastDrawnFrame = 9;
        }

        var tall = new Picture(name: "", Quarter, Quarter * 2, pivot: default);
        Assert.False(page.Place(tall, clearsRowsIdleSince: 8));
        // The tall picture needs two neighbouring rows. The pairs hold 3 + 2, 2 + 1 and 1 + 4
        // drawn squares, so rows 1 and 2 cost least, with three squares.
        var least = page.LeastShown(tall, since: 8)!.Value;
        Assert.Equal(3 * Quarter * Quarter, least.Texels);
        // This takes the places of all eight squares in the two rows, the three drawn ones
        // included, and only then can Place succeed.
        page.Clear(least, tall);
        Assert.True(page.Place(tall, clearsRowsIdleSince: 8));
        Assert.Equal(Enumerable.Range(4, 8), Enumerable.Range(0, 16).Where(i => !squares[i].HasPlace));
    }

    [Fact]
    public void A_large_picture_is_unpacked_once_in_advance_and_kept_until_its_room_is_needed()
    {
        const int Width = 300;
        int unpacked = 0;
        var ahead = new PicturesAhead(
            (picture, strip, start, stride) =>
            {
                // The width tells the large picture from the others, so only its unpacking is
                // counted. The increment is interlocked so that the count also holds if unpacking
                // runs on other threads.
                if (picture.Width == Width)
                    Interlocked.Increment(ref unpacked);
                // Numbers start at 1, so a 0 in the strip means that nothing was written there.
                for (int y = 0; y < picture.Height; y++)
                    strip.AsSpan(start + y * stride, picture.Width).Fill((uint)y + 1);
            }
        );
        Picture large = new(name: "", Width, 250, pivot: default),
            small = new(name: "", 30, 20, pivot: default);
        // The small picture counts as ready at once, while the large one is not ready on its first
        // request.
        Assert.True(ahead.Prepare(small, frame: 1));
        Assert.False(ahead.Prepare(large, frame: 1));

        // The stride leaves ten texels beside each row of 300, and these must stay 0. The last row
        // starts at 5 + 249 * 310 = 77195.
        const int Start = 5,
            Stride = 310,
            LastRow = Start + (250 - 1) * Stride;
        var strip = new uint[Stride * 256];
        ahead.TakeTexels(large, strip, Start, Stride);
        // Each texel holds the number of its row
        Assert.Equal(
            [0, 1, 249, 0, 0, 250, 250, 0],
            Around(Start)
                .Concat(Around(LastRow - Stride + 300))
                .Concat(Around(LastRow))
                .Concat(Around(LastRow + 300))
        );
        Assert.Equal(1, unpacked);

        Picture largest = new(name: "", PicturePage.Size, PicturePage.Size / 2, pivot: default); // fills all the memory for unpacked pictures
        ahead.TakeTexels(large, strip, Start, Stride);
        Assert.False(ahead.Prepare(largest, frame: 1 + PicturesAhead.KeptFrames));
        Assert.Equal(1, unpacked);
        // The large picture was last asked for in frame 1, so it is kept through frame 1 +
        // KeptFrames, and taking its texels does not prolong that. One frame later it makes room
        // for the largest, and the next TakeTexels has to unpack it again.
        Assert.False(ahead.Prepare(largest, frame: 1 + PicturesAhead.KeptFrames + 1));
        ahead.TakeTexels(large, strip, Start, Stride);
        Assert.Equal(2, unpacked);

        // Returns the texel before a place and the one at it, so each pair straddles an edge of
        // the picture. Around(Start) gives 0 from outside and 1 from the first row.
        uint[] Around(int place) => strip[(place - 1)..(place + 1)];
    }

    [Fact]
    public void Only_a_few_large_pictures_are_unpacked_ahead_and_each_keeps_its_own_texels()
    {
        // The number of pictures of about a million texels that fit into the limit together.
        const int AtOnce = PicturesAhead.MostTexels / (1000 * 1000);
        int unpacked = 0;
        var ahead = new PicturesAhead(
            (picture, strip, start, stride) =>
            {
                Interlocked.Increment(ref unpacked);
                strip.AsSpan(start, stride * picture.Height).Fill((uint)picture.Width);
            }
        );
        // Widths run from 1000 down to 989 and each picture is filled with its own width, so
        // texels mixed up between two pictures show as a wrong value.
        Picture[] pictures =
        [
            .. Enumerable.Range(0, 12).Select(i => new Picture(name: "", 1000 - i, 1000, pivot: default)),
        ];
        Approach(pictures, frame: 1);
        TakeRight(pictures[..AtOnce]);
        // Equality means that the requests beyond the limit started nothing, and that taking the
        // first pictures did not unpack them again.
        Assert.Equal(AtOnce, unpacked);

        // Leaving out two pictures makes room for exactly two of the waiting ones.
        Picture[] staying = [.. pictures[..AtOnce].Where((_, i) => i is not 3 and not 5)];
        const int Later = 1 + PicturesAhead.KeptFrames + 1; // from this frame on, pictures last asked for in frame 1 can be dropped
        // Asking again one frame before Later keeps these pictures, so that only the two left out
        // can be dropped.
        Approach(staying, frame: Later - 1);
        Approach(pictures[AtOnce..], Later);
        TakeRight([.. staying, .. pictures[AtOnce..(AtOnce + 2)]]);
        Assert.Equal(AtOnce + 2, unpacked);

        void Approach(Picture[] near, int frame) => Assert.All(near, picture => ahead.Prepare(picture, frame));

        void TakeRight(Picture[] ready) =>
            Assert.All(
                ready,
                picture =>
                {
                    var strip = new uint[picture.Width * picture.Height];
                    ahead.TakeTexels(picture, strip, start: 0, stride: picture.Width);
                    Assert.False(strip.AsSpan().ContainsAnyExcept((uint)picture.Width));
                }
            );
    }

    [Theory]
    [InlineData(1)]
    [InlineData(5)] // wide enough that most texels are made four at a time
    public void Each_texel_of_a_smaller_copy_is_the_average_of_four(int times)
    {
        // In the first block of four, the highest bytes give (255 + 255 + 0 + 255) / 4 = 191, or
        // 0xBF, and the lowest give (0 + 255 + 0 + 254) / 4 = 127, or 0x7F. The fraction is
        // dropped both times.
        uint[] upper = [0xFF000000, 0xFF0000FF, 0xFFFFFFFF, 0xFFFFFFFF],
            lower = [0x00000000, 0xFF0000FE, 0xFFFFFFFF, 0xFFFFFFFF];
        var half = new uint[2 * times];
        Mips.Half([.. Repeat(upper), .. Repeat(lower)], width: 4 * times, half);
        // Each result is the average of four texels
        Assert.Equal(Repeat([0xBF00007F, 0xFFFFFFFF]), half);

        IEnumerable<uint> Repeat(uint[] texels) => Enumerable.Repeat(texels, times).SelectMany(row => row);
    }

    [Fact]
    public void A_pack_returns_its_pictures_and_a_missing_one_is_logged_once()
    {
        string folder = Directory.CreateTempSubdirectory("pictures-").FullName;
        var texels = new Pixels(3, 2, new(1, 2), [1, 2, 3, 4, 5, 6]);
        PicturePack.Write(
            Path.Combine(folder, PicturePack.FileName),
            [
                (
                    new Picture("things#box|cloth:5b6a96", 3, 2, new(1, 2))
                    {
                        Border = new(1, 0),
                        FootSize = new(40, 20),
                    },
                    texels.Pack().Bytes
                ),
                (new Picture("same", 3, 2, pivot: default), texels.Pack().Bytes),
            ]
        );
        var lines = new List<string>();
        void Note(Log.Level level, string text) => lines.Add(text);
        // The log event outlives the test, so the finally block removes the handler even after a
        // failed assertion.
        Log.Written += Note;
        try
        {
            using (var pack = PicturePack.Open(Path.Combine(folder, PicturePack.FileName)))
                Assert.Equal(texels.Texels, pack.Read("same").Texels);
            using var pictures = new Pictures(new ContentFiles(folder));
            var box = pictures["things#box|cloth:5b6a96"];
            Assert.Equivalent(
                new
                {
                    Width = 3,
                    Height = 2,
                    Pivot = new Vector2(1, 2),
                    Border = new Vector2(1, 0),
                    FootSize = new Vector2(40, 20),
                },
                box
            );
            pictures.Use(box);
            // Both lookups must return the same object, and only one line may be logged for the
            // two.
            Assert.Same(pictures["gone"], pictures["gone"]);
            Assert.Equal(["no picture \"gone\""], lines);
        }
        finally
        {
            Log.Written -= Note;
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void A_picture_laid_over_another_covers_it_only_where_it_is_not_empty()
    {
        const uint Red = 0xFF0000FF,
            Blue = 0xFFFF0000;
        string folder = Directory.CreateTempSubdirectory("pictures-").FullName;
        PicturePack.Write(
            Path.Combine(folder, PicturePack.FileName),
            [
                (
                    new Picture("coat", 2, 2, pivot: default),
                    new Pixels(2, 2, Pivot: default, [Red, Red, 0, 0]).Pack().Bytes
                ),
                (
                    new Picture("trim", 2, 2, pivot: default),
                    new Pixels(2, 2, Pivot: default, [0, Blue, 0, Blue]).Pack().Bytes
                ),
                (
                    new Picture("wide", 4, 1, pivot: default),
                    new Pixels(4, 1, Pivot: default, [Red, Red, Red, Red]).Pack().Bytes
                ),
            ]
        );
        using (var pictures = new Pictures(new ContentFiles(folder)))
        {
            var both = pictures.Find(Pictures.Layered("coat", "trim"))!;
            Assert.Same(both, pictures.Find(Pictures.Layered("coat", "trim")));
            var strip = new uint[3 * 2];
            // Start 1 and stride 3 put the rows at 1 to 2 and 4 to 5, so elements 0 and 3 stay 0.
            // Red shows where the trim is empty, and element 4 is empty in both pictures.
            pictures.Unpack(both, strip, start: 1, stride: 3);
            Assert.Equal([0, Red, Blue, 0, 0, Blue], strip);
            // Both pictures have four texels, but 2 by 2 and 4 by 1 do not match, so there is no
            // layered picture. A layer that does not exist also gives null.
            Assert.Null(pictures.Find(Pictures.Layered("coat", "wide")));
            Assert.Null(pictures.Find(Pictures.Layered("coat", "gone")));
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Makes a drawing that resembles the game's: flat shapes with soft edges on a gradient, and some grains.</summary>
    private static Pixels Drawing(int width, int height)
    {
        var grains = new Random(2);
        var drawing = new Pixels(width, height, Pivot: default, new uint[width * height]);
        for (int y = 0, i = 0; y < height; y++)
        for (int x = 0; x < width; x++, i += 4)
        {
            // Discs of radius 40 repeat every 100 by 90 texels. At a distance of 40 the result is
            // 0.5, and it goes from 1 to 0 between 39.5 and 40.5, which makes the soft edge.
            float inside = Math.Clamp(40.5f - Vector2.Distance(new(x % 100, y % 90), new(50, 45)), 0, 1);
            var colour = new Vector4(90 + y / 9 % 50, 60, 200 - x / 20 % 90, 255) * inside;
            for (int c = 0; c < 4; c++)
                drawing.Rgba[i + c] = (byte)(grains.Next(1000) == 0 ? grains.Next(256) : colour[c]);
        }
        return drawing;
    }

    [Theory]
    [InlineData(700, 900, 0)]
    [InlineData(700, 900, 1)]
    [InlineData(1, 1, 0)]
    [InlineData(3, 40, 0)]
    public void A_packed_picture_looks_the_same_after_unpacking(int width, int height, int tolerance)
    {
        const int Start = 5;
        var drawn = Drawing(width, height);
        // A copy, so that the next assertion can show that packing leaves the source texels alone.
        byte[] before = drawn.Rgba.ToArray();
        var packed = drawn.PackSmall(tolerance);
        Assert.Equal(before, drawn.Rgba);
        int stride = width + 3;
        var page = new uint[Start + height * stride];
        packed.Unpack(page, Start, stride);
        // Treats the strip as a picture as wide as the stride, then cuts off the three spare
        // columns.
        var unpacked = new Pixels(stride, height, Pivot: default, page[Start..]).Cut(0, 0, width, height);
        int worst = 0;
        for (int i = 0; i < before.Length; i++)
            worst = Math.Max(worst, Math.Abs(before[i] - unpacked.Rgba[i]));
        // Equality is stricter than a limit: 0 must be exact, and a tolerance of 1 must really be
        // used somewhere.
        Assert.Equal(tolerance, worst);
        Assert.All(page[..Start], texel => Assert.Equal(0u, texel));
        // Only the large drawings have to save space, at least a fifth compared with Pack.
        if (height > 100)
            Assert.True(packed.Bytes.Length < drawn.Pack().Bytes.Length * .8f);
    }

    [Fact]
    public void Damage_to_a_picture_is_detected()
    {
        var packed = Drawing(700, 900).PackSmall();
        // One flipped bit in the middle must raise an error and not yield wrong texels.
        packed.Bytes[packed.Bytes.Length / 2] ^= 0x10;
        Assert.Throws<InvalidDataException>(() => packed.Unpack());
        Assert.Throws<InvalidDataException>(() => (packed with { Bytes = packed.Bytes[..^50] }).Unpack());
    }
}
