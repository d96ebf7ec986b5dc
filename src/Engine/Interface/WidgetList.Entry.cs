namespace Engine;

internal sealed partial class WidgetList
{
    public struct Entry
    {
        public long Order;
        public Widget? Widget;
        public TouchArea? Touch;
        public Panel? VeilOf;
        public Matrix3x2 Place;
        public float Alpha;
        public float Zoom;

        public float Flash;

        /// <summary>True for a widget's second entry, with which it draws over its children.</summary>
        public bool IsDrawnOverChildren;
        public Box? Clip;

        public readonly long PanelOrder => DrawingOrder.PanelOf(Order);

        public readonly bool IsFadingOut => (Order & DrawingOrder.Going) != 0;
    }

    /// <summary>The former look of an object that was just hidden, destroyed or changed.</summary>
    /// <param name="IsStillShown">True when the object was only changed.</param>
    public readonly record struct Fading(
        SceneObject Object,
        bool IsStillShown,
        SceneObject? Parent,
        Entry[] Shown,
        float ShareLeft
    );
}
