namespace Engine;

/// <summary>Gives the pictures of an object their order by the height of its feet.</summary>
public sealed class GroundLine : Component
{
    /// <summary>The height of the feet in the object's own space.</summary>
    public float Feet { get; set; }

    /// <summary>Returns the order for a height. A thousandth of a world unit further down is one order further in front.</summary>
    public static int OrderAt(float y) => (int)MathF.Round(y * -1000);

    protected internal override void LateUpdate()
    {
        int order = OrderAt(Vector2.Transform(new(0, Feet), Object.ToWorld).Y);
        var components = Object.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is Drawable drawable)
                drawable.Order = order;
    }
}
