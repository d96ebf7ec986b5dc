namespace Engine;

/// <summary>The scale for which a label's glyphs are made, in pixels a unit.</summary>
internal struct GlyphScale
{
    private float _shown,
        _pixelsInUnit;

    public float At(float scale, float usual)
    {
        if (MathF.Abs(scale - _shown) < 1e-4f)
            _pixelsInUnit = scale;
        else if (_pixelsInUnit == 0)
            _pixelsInUnit = scale < usual * 0.75f ? usual : scale;
        _shown = scale;
        return _pixelsInUnit;
    }
}
