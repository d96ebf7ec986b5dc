/*
 * Saves and restores a running level by copying its object graph. Keep walks from the world and
 * the static fields of the level's types, pairing each changeable object with a shallow copy;
 * Return writes the copies back into the same live objects, so references between them stay valid.
 * Neighbouring moments share the copy of an object that didn't change, so a copy must never be
 * written to.
 */
using System.Reflection;
using System.Runtime.InteropServices;
using EmberWilds;
using EmberWilds.KorruEngine;
using Engine;

namespace Play;

/// <summary>Remembers a moment of a running level, with all its objects, and can restore it again and again.</summary>
internal sealed class Rewind(World world)
{
    public sealed class Moment
    {
        /// <summary>
        /// References inside a copy point to live objects, not to other copies.
        /// </summary>
        internal readonly List<(object Live, object Copy)> Objects = [];
        /// <summary>
        /// In the same order as the static array Statics of Rewind, which Return relies on.
        /// </summary>
        internal object?[] Statics = [];
    }

    private struct Known
    {
        public object? Copy;
        public int Seen;
    }

    /// <summary>
    /// Subtypes count too. The walk stops at these, so anything in them that changed in play would
    /// not be put back.
    /// </summary>
    private static readonly Type[] Lasting =
    [
        typeof(string),
        typeof(Type),
        typeof(Pictures),
        typeof(Picture),
        typeof(FigureKind),
        typeof(Figures),
        typeof(Fonts),
        typeof(Font),
        typeof(Templates),
        typeof(Sounds),
        typeof(Web),
        typeof(Preferences),
        typeof(ContentFiles),
        typeof(Layouts),
        typeof(EffectKind),
    ];

    /// <summary>
    /// Constants and readonly fields are left out, as they can't be assigned again. A name that
    /// begins with '&lt;' gets in only as the backing field of an auto-property.
    /// </summary>
    private static readonly FieldInfo[] Statics =
    [
        .. typeof(GameWorld)
            .Assembly.GetTypes()
            .Where(static type => !type.ContainsGenericParameters && IsOfLevel(type))
            .SelectMany(static type =>
                type.GetFields(
                    BindingFlags.Static
                        | BindingFlags.Public
                        | BindingFlags.NonPublic
                        | BindingFlags.DeclaredOnly
                )
            )
            .Where(static field =>
                !field.IsLiteral && !field.IsInitOnly && !field.Name.StartsWith('<')
                || field.Name.EndsWith("k__BackingField") && !field.IsInitOnly
            ),
    ];

    /// <summary>
    /// MemberwiseClone is protected, hence the reflection; the delegate takes the object to copy as
    /// its argument.
    /// </summary>
    private static readonly Func<object, object> Clone = typeof(object)
        .GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!
        .CreateDelegate<Func<object, object>>();

    private readonly Dictionary<object, Known> _known = new(ReferenceEqualityComparer.Instance);
    private readonly List<object?> _toVisit = [];
    /// <summary>
    /// Raised before each walk, so the Seen of a new entry, 0, never equals it.
    /// </summary>
    private int _moment;

    private static bool IsOfLevel(Type type) =>
        type.Namespace == typeof(KorruActor).Namespace || type == typeof(Registry);

    /// <summary>Whether a field of this type can refer to something that changes in play.</summary>
    public static bool MayHoldChanges(Type type) =>
        !type.IsValueType
        && !type.IsPointer
        && !Array.Exists(Lasting, lasting => lasting.IsAssignableFrom(type))
        && (
            type.IsArray
            || type.IsInterface
            || type == typeof(object)
            || typeof(Delegate).IsAssignableFrom(type)
            || IsOurs(type)
        );

    /// <summary>
    /// The types nested in Random hold the state of its generator; without them random numbers
    /// would go on differently after a Return.
    /// </summary>
    private static bool IsOurs(Type type) =>
        type.Assembly == typeof(World).Assembly
        || type.Assembly == typeof(GameWorld).Assembly
        || type == typeof(Random)
        || type.DeclaringType == typeof(Random)
        || type.Namespace is { } name
            && (name.StartsWith("System.Collections") || name.StartsWith("System.Linq"));

    public Moment Keep()
    {
        var moment = new Moment { Statics = Array.ConvertAll(Statics, static field => field.GetValue(null)) };
        _moment++;
        _toVisit.Add(world);
        // The fields of Registry are saved and put back, but the walk doesn't start from their
        // values.
        for (int i = 0; i < Statics.Length; i++)
            if (Statics[i].DeclaringType != typeof(Registry))
                _toVisit.Add(moment.Statics[i]);
        // A list of work instead of recursion, so that long chains of objects can't overflow the
        // stack.
        while (_toVisit.Count > 0)
        {
            object? next = _toVisit[^1];
            _toVisit.RemoveAt(_toVisit.Count - 1);
            if (next != null)
                Visit(next, moment);
        }
        return moment;
    }

    private void Visit(object live, Moment moment)
    {
        var type = live.GetType();
        // A delegate can't change, so only the objects it calls on matter; Keep skips the null
        // target of a static method.
        if (live is Delegate call)
        {
            foreach (var each in call.GetInvocationList())
                _toVisit.Add(each.Target);
            return;
        }
        // This reference points into the dictionary, so nothing may be added to _known while it is
        // in use. That is why parts are queued and not visited here.
        ref var known = ref CollectionsMarshal.GetValueRefOrAddDefault(_known, live, out _);
        if (known.Seen == _moment)
            return;
        known.Seen = _moment;
        if (type.IsPrimitive || type.IsEnum || !MayHoldChangesAsObject(type))
            return;
        var anatomy = Anatomy.Of(type);
        // If an object is the same at moments 5 and 6, both hold one copy; if it changed, it gets
        // a new copy and moment 5 keeps the old one.
        if (known.Copy == null || !anatomy.IsSame(live, known.Copy))
            known.Copy = Clone(live);
        moment.Objects.Add((live, known.Copy));
        anatomy.AddParts(live, _toVisit);
    }

    private static readonly Dictionary<Type, bool> Walked = [];

    private static bool MayHoldChangesAsObject(Type type) =>
        Walked.TryGetValue(type, out bool walked)
            ? walked
            : Walked[type] = type.IsValueType ? IsOurs(type) : MayHoldChanges(type);

    /// <summary>
    /// Objects made after the moment are left as they are; what is restored no longer refers to
    /// them.
    /// </summary>
    public void Return(Moment moment)
    {
        foreach (var (live, copy) in moment.Objects)
            Anatomy.Of(live.GetType()).Fill(live, copy);
        for (int i = 0; i < Statics.Length; i++)
            Statics[i].SetValue(null, moment.Statics[i]);
    }
}
