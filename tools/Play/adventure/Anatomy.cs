/*
 * Copies and compares objects field by field, with code that is generated once for each type.
 * Anatomy.Of picks a handler for arrays, boxed structs or classes and remembers it. Where fields
 * count, the handler calls the delegates of Fields, which are emitted from the lists that
 * FieldPaths gets by reflection. Copies are shallow and references compare by identity, so a
 * caller that wants a whole graph has to follow the parts from AddParts itself.
 */
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Play;

/// <summary>Copies and compares objects of one type for <see cref="Rewind"/>, and finds the objects to which they refer.</summary>
internal abstract class Anatomy
{
    /// <summary>
    /// Overwrites the target in place, so whoever refers to it sees the new values. References are
    /// copied as they are: both objects then share their parts.
    /// </summary>
    public abstract void Fill(object to, object from);

    /// <summary>Arrays with several dimensions count as different.</summary>
    public abstract bool IsSame(object a, object b);

    public abstract void AddParts(object of, List<object?> to);

    private static readonly Dictionary<Type, Anatomy> Known = [];

    /// <summary>
    /// The type has to be the object's exact one: ClassAnatomy casts without a check, and for a
    /// base type the derived class's fields would be missed.
    /// </summary>
    public static Anatomy Of(Type type) =>
        Known.TryGetValue(type, out var known) ? known : Known[type] = Make(type);

    /// <summary>
    /// Arrays come first, because they are classes too and would otherwise be handled by fields
    /// instead of items.
    /// </summary>
    private static Anatomy Make(Type type) =>
        (Anatomy)
            Activator.CreateInstance(
                type.IsArray ? typeof(ArrayAnatomy<>).MakeGenericType(type.GetElementType()!)
                : type.IsValueType ? typeof(BoxAnatomy<>).MakeGenericType(type)
                : typeof(ClassAnatomy<>).MakeGenericType(type)
            )!;
}

internal sealed class ClassAnatomy<T> : Anatomy
    where T : class
{
    public override void Fill(object to, object from)
    {
        T target = Unsafe.As<T>(to),
            source = Unsafe.As<T>(from);
        Fields<T>.Copy(ref target, ref source);
    }

    public override bool IsSame(object a, object b)
    {
        T first = Unsafe.As<T>(a),
            second = Unsafe.As<T>(b);
        return Fields<T>.Same(ref first, ref second);
    }

    public override void AddParts(object of, List<object?> to)
    {
        var source = Unsafe.As<T>(of);
        Fields<T>.AddParts(ref source, to);
    }
}

internal sealed class BoxAnatomy<T> : Anatomy
    where T : struct
{
    public override void Fill(object to, object from) => Unsafe.Unbox<T>(to) = Unsafe.Unbox<T>(from);

    public override bool IsSame(object a, object b) =>
        Fields<T>.Same(ref Unsafe.Unbox<T>(a), ref Unsafe.Unbox<T>(b));

    public override void AddParts(object of, List<object?> to) =>
        Fields<T>.AddParts(ref Unsafe.Unbox<T>(of), to);
}

internal sealed class ArrayAnatomy<T> : Anatomy
{
    private static readonly bool HasParts = RuntimeHelpers.IsReferenceOrContainsReferences<T>();

    /// <summary>
    /// The target gives the length, so the source needs at least as many items. Arrays with several
    /// dimensions are copied too.
    /// </summary>
    public override void Fill(object to, object from) =>
        Array.Copy((Array)from, (Array)to, ((Array)to).Length);

    public override bool IsSame(object a, object b)
    {
        if (a is not T[] first || b is not T[] second)
            return false;
        // Arrays of different lengths differ here. Since the bits count, a NaN equals the same
        // NaN, but 0 and -0 differ.
        if (!HasParts)
            return Bytes(first).SequenceEqual(Bytes(second));
        // The first array sets the number of turns, so both need the same length.
        for (int i = 0; i < first.Length; i++)
            if (!Fields<T>.SameValue(ref first[i], ref second[i]))
                return false;
        return true;
    }

    private static ReadOnlySpan<byte> Bytes(T[] items) =>
        MemoryMarshal.CreateReadOnlySpan(
            ref Unsafe.As<T, byte>(ref MemoryMarshal.GetArrayDataReference(items)),
            items.Length * Unsafe.SizeOf<T>()
        );

    public override void AddParts(object of, List<object?> to)
    {
        if (!HasParts || of is not T[] items)
            return;
        if (!typeof(T).IsValueType)
            foreach (var item in items)
                to.Add(item);
        else
            for (int i = 0; i < items.Length; i++)
                Fields<T>.AddParts(ref items[i], to);
    }
}

internal static class Fields<T>
{
    public delegate void Copying(ref T to, ref T from);
    public delegate bool Comparing(ref T a, ref T b);
    public delegate void Adding(ref T of, List<object?> to);

    public static readonly Copying Copy = Make<Copying>(typeof(void), WriteCopy);
    public static readonly Comparing Same = Make<Comparing>(typeof(bool), WriteComparison);
    public static readonly Adding AddParts = Make<Adding>(typeof(void), WriteAdding);

    private static readonly bool IsPlain = FieldPaths.IsPlain(typeof(T));

    /// <summary>For objects, only the reference counts.</summary>
    public static bool SameValue(ref T a, ref T b) =>
        !typeof(T).IsValueType ? ReferenceEquals(a, b)
        : IsPlain ? EqualityComparer<T>.Default.Equals(a, b)
        : Same(ref a, ref b);

    /// <summary>
    /// The parameter types are read from the delegate, so the two signatures always agree. Without
    /// skipVisibility, the generated code couldn't reach private fields.
    /// </summary>
    private static TDelegate Make<TDelegate>(Type result, Action<ILGenerator> write)
        where TDelegate : Delegate
    {
        Type[] takes =
        [
            .. typeof(TDelegate).GetMethod("Invoke")!.GetParameters().Select(static p => p.ParameterType),
        ];
        var method = new DynamicMethod(
            typeof(TDelegate).Name,
            result,
            takes,
            typeof(Anatomy).Module,
            skipVisibility: true
        );
        write(method.GetILGenerator());
        return method.CreateDelegate<TDelegate>();
    }

    /// <summary>
    /// The argument is a ref T. For a class, that is the address of a variable, so one more load
    /// gets the object; for a struct, the field instructions take the address itself.
    /// </summary>
    private static void Load(ILGenerator code, OpCode argument)
    {
        code.Emit(argument);
        if (!typeof(T).IsValueType)
            code.Emit(OpCodes.Ldind_Ref);
    }

    private static void WriteCopy(ILGenerator code)
    {
        foreach (var field in FieldPaths.FieldsOf(typeof(T)))
        {
            Load(code, OpCodes.Ldarg_0);
            Load(code, OpCodes.Ldarg_1);
            code.Emit(OpCodes.Ldfld, field);
            code.Emit(OpCodes.Stfld, field);
        }
        code.Emit(OpCodes.Ret);
    }

    /// <summary>
    /// Bne_Un can't compare whole structs, hence the leaves. It also jumps for NaN, so a NaN field
    /// differs even from itself. A type without fields falls through to true.
    /// </summary>
    private static void WriteComparison(ILGenerator code)
    {
        var differs = code.DefineLabel();
        foreach (var path in FieldPaths.LeavesOf(typeof(T)))
        {
            LoadLeaf(code, OpCodes.Ldarg_0, path);
            LoadLeaf(code, OpCodes.Ldarg_1, path);
            code.Emit(OpCodes.Bne_Un, differs);
        }
        code.Emit(OpCodes.Ldc_I4_1);
        code.Emit(OpCodes.Ret);
        code.MarkLabel(differs);
        code.Emit(OpCodes.Ldc_I4_0);
        code.Emit(OpCodes.Ret);
    }

    private static void WriteAdding(ILGenerator code)
    {
        foreach (
            var path in FieldPaths
                .LeavesOf(typeof(T))
                .Where(static path => Rewind.MayHoldChanges(path[^1].FieldType))
        )
        {
            // Add needs the list on the stack below its argument. Nothing is boxed, so the filter
            // above must let only references through.
            code.Emit(OpCodes.Ldarg_1);
            LoadLeaf(code, OpCodes.Ldarg_0, path);
            code.Emit(OpCodes.Call, typeof(List<object?>).GetMethod(nameof(List<object?>.Add))!);
        }
        code.Emit(OpCodes.Ret);
    }

    /// <summary>
    /// For the path [at, X], this takes the address of at and then loads X, without copying the
    /// struct.
    /// </summary>
    private static void LoadLeaf(ILGenerator code, OpCode argument, FieldInfo[] path)
    {
        Load(code, argument);
        foreach (var within in path[..^1])
            code.Emit(OpCodes.Ldflda, within);
        code.Emit(OpCodes.Ldfld, path[^1]);
    }
}

internal static class FieldPaths
{
    public static bool IsPlain(Type type) => type.IsPrimitive || type.IsEnum || type.IsPointer;

    /// <summary>
    /// Reflection leaves out a base class's private fields, so each class up the chain is asked for
    /// its own. DeclaredOnly keeps inherited fields from coming twice.
    /// </summary>
    public static IEnumerable<FieldInfo> FieldsOf(Type type)
    {
        for (var t = type; t != null; t = t.BaseType)
            foreach (
                var field in t.GetFields(
                    BindingFlags.Instance
                        | BindingFlags.Public
                        | BindingFlags.NonPublic
                        | BindingFlags.DeclaredOnly
                )
            )
                yield return field;
    }

    /// <summary>Returns the fields of a type that hold a number or a reference.</summary>
    public static IEnumerable<FieldInfo[]> LeavesOf(Type type)
    {
        // Plain types have to end the recursion, because an int has a field of type int itself. A
        // struct field with X and Y gives two paths: [field, X] and [field, Y].
        foreach (var field in FieldsOf(type))
            if (!field.FieldType.IsValueType || IsPlain(field.FieldType))
                yield return [field];
            else
                foreach (var path in LeavesOf(field.FieldType))
                    yield return [field, .. path];
    }
}
