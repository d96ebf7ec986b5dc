/*
 * Travels again and again between the shelter and the map with the largest pack, and times the way
 * there. Journey compares the memory kept after a few journeys with that after all of them, and
 * then visits the maps one by one to find the highest use. Upload provides the reference time: it
 * decodes and uploads the same map's pictures without the game. Travel is shared by the timing and
 * the memory visits, and it returns only when the new map has been drawn.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>
/// Measures the journey from the shelter into the largest map, compared with only decoding and uploading the map's
/// pictures.
/// </summary>
public sealed class TravelBench(Session session, Studio studio)
{
    private const double MostRatio = 0.2;

    private const int EarlyJourneys = 5,
        BareRounds = 1,
        MostMegabytes = 700,
        LastMap = MapId.Shelter;
    /// <summary>
    /// Memory may grow by 5 % between the early and the late reading: from 400 MB to 420 MB at
    /// most.
    /// </summary>
    private const double MostGrowth = 1.05;

    private World World => session.World;

    public static Result Run(BenchOptions options)
    {
        using var studio = new Studio();
        using var session = new Session(Account.Mid);
        return new TravelBench(session, studio).Journey(
            options.Get("journeys", otherwise: 50),
            options.Text("maps")
        );
    }

    private static string PackOf(int map) => Path.Combine(Folders.Content, "scenes", $"chapter_{map}.pack");

    /// <param name="seen">The maps whose memory is measured, with commas between them; null for all.</param>
    private Result Journey(int journeys, string? seen)
    {
        int[] maps = [.. Enumerable.Range(1, LastMap).Where(map => File.Exists(PackOf(map)))];
        // The largest by the size of its pack file. The shelter is left out because it is the
        // other end of each journey.
        int largest = maps.Where(map => map != MapId.Shelter).MaxBy(map => new FileInfo(PackOf(map)).Length);
        // Draws once before the clock runs, so that the first drawing of all doesn't burden the
        // first journey.
        studio.Draw(World);

        double[] own = new double[journeys];
        string[] props = [];
        double early = 0,
            earlyObjects = 0;
        for (int i = 0; i < journeys; i++)
        {
            own[i] = Measure.Time(() => Travel(largest));
            // Has to be read while the map is open; after the return, CurrentMap is the shelter.
            // Upload needs the names later.
            props = [.. ArtOfMap()];
            Travel(MapId.Shelter);
            // Needs at least EarlyJourneys journeys. With fewer, early stays 0 and the growth
            // check fails the run. KeptMegabytes is evaluated first, so Objects is read after its
            // collection.
            if (i + 1 == EarlyJourneys)
                (early, earlyObjects) = (KeptMegabytes(), Objects);
        }
        double late = KeptMegabytes(),
            lateObjects = Objects;
        // Replaced after the journeys, so the option narrows the memory visits without changing
        // which map is timed.
        if (seen != null)
            maps = [.. seen.Split(',').Select(int.Parse)];
        var (fullest, most) = maps.Select(map => (map, Megabytes: MostOn(map)))
            .MaxBy(visit => visit.Megabytes);
        // The bare uploads come last. Otherwise the memory that they take would count as the game's
        double[] bare =
        [
            .. Enumerable
                .Range(0, BareRounds)
                .Select(_ => Measure.Time(() => Upload(studio.Device, largest, props))),
        ];

        Console.WriteLine(
            $"into map {largest}; {early:0} MB after {EarlyJourneys} journeys, {late:0} MB after {journeys}; of it {earlyObjects:0.0} and {lateObjects:0.0} MB of objects"
        );
        Console.WriteLine($"most memory of {maps.Length} maps: {most:0} MB on map {fullest}");
        bool isFaulty = late > early * MostGrowth || most > MostMegabytes || session.TakeErrors().Count > 0;
        return new Result("travel", Measure.Median(own), Measure.Median(bare), MostRatio, HasFailed: isFaulty);
    }

    private void Travel(int map)
    {
        // The first area of the first chapter belongs to the tutorial
        var area = map == MapId.FirstChapter ? Player_in_area_id.area1 : Player_in_area_id.area0;
        Registry.Hud.goToMap(map, area);
        // goToMap doesn't finish the change by itself; the session has to run until it is over.
        // The frame and the drawing after it make the new map's first picture part of the time.
        session.RunUntil(() => !Registry.IsMapChanging);
        Session.FilesRead.Clear(); // in a player's game, files that were read don't stay in memory
        session.Frame();
        studio.Draw(World);
    }

    private static IEnumerable<string> ArtOfMap() =>
        Registry.CurrentMap.Object.AllBelow<Sprite>().Select(sprite => sprite.Art).Distinct();

    private static void Upload(GraphicsDevice device, int map, string[] props)
    {
        using var own = PicturePack.Open(PackOf(map));
        using var common = PicturePack.Open(Path.Combine(Folders.Content, PicturePack.FileName));
        // Pictures are decoded one by one as the loop asks for them. Props that the common pack
        // doesn't hold are skipped.
        foreach (
            var pixels in own
                .Names.Select(own.Read)
                .Concat(props.Where(art => common.Find(art) != null).Select(common.Read))
        )
        {
            using var texture = new Texture2D(device, pixels.Width, pixels.Height);
            texture.SetData(pixels.Texels);
        }
        // Uploads may be queued; presenting hands them over while the clock is still running.
        device.Present();
    }

    private double MostOn(int map)
    {
        Travel(map);
        double most = 0;
        // Moves the camera to each piece of ground in turn, so that pictures used in far corners
        // are loaded too. The list is complete before the first drawing, so later changes to the
        // objects can't upset the loop.
        foreach (var piece in Registry.CurrentMap.Object.AllBelow<GroundPiece>().ToList())
        {
            World.Camera.Position = piece.Position;
            studio.Draw(World);
            most = Math.Max(most, Megabytes);
        }
        return most;
    }

    /// <summary>
    /// Counts the whole process, including the runtime and native memory, in units of a million
    /// bytes.
    /// </summary>
    private static double Megabytes => Environment.WorkingSet / 1e6;

    private static double Objects => GC.GetTotalMemory(forceFullCollection: false) / 1e6;

    private static double KeptMegabytes()
    {
        // The aggressive mode demands the highest generation, blocking and compacting, and throws
        // otherwise. It gives freed memory back to the system, which the working set needs in
        // order to fall.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GC.WaitForPendingFinalizers();
        return Megabytes;
    }
}
