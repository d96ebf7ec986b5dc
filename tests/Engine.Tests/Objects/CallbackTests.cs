/*
 * Checks when components get their callbacks and what cloning, pooling and parenting do to
 * objects. A Diary adds a word to a list in each of its callbacks; a test steps a TestWorld with
 * Frame or Run and compares that list with the expected order. The clone tests instead compare
 * fields and references of copy and template, and the last test works out positions under changed
 * parents.
 */
namespace Engine.Tests;

public class CallbackTests
{
    /// <summary>
    /// The list comes from the test, which keeps its own reference and can read it even after the
    /// component is destroyed. A Diary without a list stays silent.
    /// </summary>
    private sealed class Diary : Component
    {
        public List<string>? lines;
        public Diary? friend;

        protected override void Awake() => lines?.Add("awake");

        protected override void OnEnable() => lines?.Add("on");

        protected override void OnDisable() => lines?.Add("off");

        protected override void Start() => lines?.Add("start");

        protected override void Update() => lines?.Add("update");

        protected override void OnDestroy() => lines?.Add("destroy");

        protected override void OnSpawned() => lines?.Add("spawned");

        protected override void OnTriggerEnter(Collider mine, Collider other) => lines?.Add("touch");
    }

    private sealed class Faulty : Component
    {
        protected override void Update() => throw new InvalidOperationException("broken on purpose");
    }

    [Fact]
    public void The_callbacks_of_a_component_come_in_the_promised_order()
    {
        using var test = new TestWorld();
        var o = test.Make("thing");
        var lines = new List<string>();
        o.Add(new Diary { lines = lines });
        Assert.Equal(["awake", "on"], lines); // Start never runs inside the call that adds the component
        test.Frame();
        // Switching off and on between two frames adds "off" and "on" at once, but no second
        // "awake" or "start".
        o.Active = false;
        o.Active = true;
        test.Frame();
        o.Destroy(); // the next frame still updates the object, and then removes it
        test.Frame();
        Assert.Equal(
            ["awake", "on", "start", "update", "off", "on", "update", "update", "off", "destroy"],
            lines
        );
        Assert.False(o.Exists);
    }

    [Fact]
    public void An_object_that_appears_at_the_place_of_a_shot_starts_before_the_shot_hits_it()
    {
        using var test = new TestWorld();
        // Shot and monster are both made without a position, so their colliders overlap as soon as
        // the monster exists.
        test.Make("shot").Add<Collider>();
        test.Frame();
        var lines = new List<string>();
        // The monster is made by a callback while the world runs. "set up" must come before
        // "start", which shows that Start waits until this callback has ended, yet still comes
        // before the touch.
        test.World.Delays.Plan(
            0,
            () =>
            {
                var monster = test.Make("monster");
                monster.Add<Collider>();
                monster.Add(new Diary { lines = lines });
                lines.Add("set up");
            }
        );
        test.Run(0.04f);
        // Later lines, such as updates, don't matter here, so just the first five are compared.
        Assert.Equal(["awake", "on", "set up", "start", "touch"], lines.Take(5));
    }

    [Fact]
    public void An_object_from_a_pool_keeps_nothing_of_its_earlier_use()
    {
        using var test = new TestWorld();
        var bullet = test.Make("bullet");
        var tip = test.Make("tip", parent: bullet);
        var lines = new List<string>();
        tip.Add(new Diary { lines = lines });
        // This tween would need a full second. It is cut short after one frame and must neither
        // move the tip nor call Then once the bullet is reused.
        test.World.Tweens.MoveX(tip, 9, seconds: 1).Then(() => lines.Add("arrived"));
        test.Frame();
        bullet.Active = false;
        // Drops what was written up to the switching off, so that the next check sees the lines of
        // Respawn alone.
        lines.Clear();
        bullet.Respawn();
        // The one frame may have moved the tip, so it goes back to zero; any movement in the
        // following two seconds would then show.
        tip.LocalPosition = default;
        Assert.Equal(["on", "spawned"], lines);
        test.Run(2);
        Assert.Equal(Vector2.Zero, tip.Position);
        Assert.DoesNotContain("arrived", lines);
    }

    [Fact]
    public void A_component_below_a_switched_off_parent_starts_with_its_parent()
    {
        using var test = new TestWorld();
        var parent = test.Make("parent");
        // Must happen before the child gets its Diary, because otherwise "awake" and "on" would be
        // written straight away.
        parent.Active = false;
        var lines = new List<string>();
        test.Make("child", parent: parent).Add(new Diary { lines = lines });
        test.Frame();
        Assert.Empty(lines);
        parent.Active = true;
        test.Frame();
        Assert.Equal(["awake", "on", "start", "update"], lines);
    }

    [Fact]
    public void An_error_in_one_callback_is_logged_and_the_next_callback_still_runs()
    {
        using var test = new TestWorld();
        var lines = new List<string>();
        test.Make("bad").Add<Faulty>();
        test.Make("good").Add(new Diary { lines = lines });
        test.Frame();
        Assert.Contains("update", lines);
        test.ExpectError("Faulty.Update on \"bad\": InvalidOperationException: broken on purpose");
    }

    [Fact]
    public void A_clone_has_its_own_lists_and_points_at_its_own_parts()
    {
        using var test = new TestWorld();
        // The hand's place is relative to its parent: 3 + 1 and 4 + 0 put it at (4, 4) in the
        // world, where the clone's hand must be too.
        var monster = test.Make("monster", 3, 4);
        var hand = test.Make("hand", 1, 0, monster);
        var (body, fist) = (monster.Add(new Diary { lines = [] }), hand.Add<Diary>());
        // Points from one part of the monster to another, so the clone has to swap it for the
        // matching part of its own. A plain copy of the reference would lead back to the
        // template's hand.
        body.friend = fist;
        var copy = monster.Clone(keepWorldPlace: true);
        var twin = copy.Get<Diary>();
        Assert.Equal("monster(Clone)", copy.Name);
        Assert.Same(copy.Child("hand")!.Get<Diary>(), twin.friend);
        Assert.NotSame(body.lines, twin.lines);
        Assert.Equal(new Vector2(4, 4), copy.Child("hand")!.Position);
    }

    private sealed class Wounds
    {
        public int deepest;
    }

    private sealed class Patient : Component
    {
        public Wounds wounds = new();
        public Dictionary<string, int> marks = [];
        public Wounds? lastSeen;
    }

    [Fact]
    public void A_clone_shares_no_state_with_its_template()
    {
        using var test = new TestWorld();
        // wounds and marks have initialisers and get copies of their own in the clone. lastSeen is
        // nullable and filled from here, and the clone keeps the very same object in it.
        var template = test.Make("template").Add(new Patient { lastSeen = new() });
        template.wounds.deepest = 3;
        var copy = template.Object.Clone().Get<Patient>();
        Assert.Equal(3, copy.wounds.deepest);
        // Changes the copy after cloning, since equal values alone would not show whether both
        // still share one object.
        copy.wounds.deepest = 5;
        copy.marks["arm"] = 1;
        Assert.Equal(3, template.wounds.deepest);
        Assert.Empty(template.marks);
        Assert.Same(template.lastSeen, copy.lastSeen);
    }

    [Fact]
    public void The_position_of_an_object_follows_turned_mirrored_and_changed_parents()
    {
        using var test = new TestWorld();
        var parent = test.Make("parent", 10);
        var child = test.Make("child", 1, 0, parent);
        // The child is 1 to the right of its parent, so a scale of -2 puts it at 10 - 2 = 8.
        parent.LocalScale = new(-2, 2);
        Assert.Equal(new Vector2(10 - 2, 0), child.Position);
        parent.LocalScale = Vector2.One;
        // A quarter turn takes the child's offset from (1, 0) to (0, 1), hence (10, 1). Rounding
        // in the rotation calls for a tolerance.
        parent.LocalAngle = 90;
        Assert.True(Vector2.Distance(new(10, 1), child.Position) < 1e-5f);
        // Leaving the parent keeps place and angle in the world, so the parent's 90 degrees pass
        // into the child's own angle.
        child.SetParent(parent: null);
        Assert.True(Vector2.Distance(new(10, 1), child.Position) < 1e-5f);
        Assert.Equal(90, child.Angle, 3);
    }
}
