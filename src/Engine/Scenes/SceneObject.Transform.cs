namespace Engine;

// Position, rotation and scale: y points up, angles are degrees counter-clockwise, a negative scale mirrors.
// An object with a Rect takes its local position from its anchors.
public sealed partial class SceneObject
{
    Vector2 localPosition;
    float localRotation;
    Vector2 localScale = Vector2.One;
    float squeeze = 1;
    Matrix3x2 worldMatrix;
    bool isMatrixOutdated = true;

    /// <summary>The anchored rectangle of a UI object; throws if this isn't one.</summary>
    public UiRect Rect => RectOrNull ?? throw new InvalidOperationException($"{Path} has no rectangle");

    public UiRect? RectOrNull { get; private set; }

    public Vector2 LocalPosition
    {
        get => RectOrNull == null ? localPosition : Rect.PivotPosition;
        set
        {
            if (RectOrNull is { } rect)
            {
                rect.AnchoredPosition += value - rect.PivotPosition;
            }
            else if (value != localPosition)
            {
                localPosition = value;
                MarkMoved();
            }
        }
    }

    public float LocalRotation
    {
        get => localRotation;
        set
        {
            if (value == localRotation) return;
            localRotation = value;
            MarkMoved();
        }
    }

    public Vector2 LocalScale
    {
        get => localScale;
        set
        {
            if (value == localScale) return;
            localScale = value;
            MarkMoved();
        }
    }

    /// <summary>Extra scale of a pressed button, separate from <see cref="LocalScale"/> so that tweens don't interfere with it.</summary>
    internal float Squeeze
    {
        get => squeeze;
        set
        {
            if (value == squeeze) return;
            squeeze = value;
            MarkMoved();
        }
    }

    public Vector2 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = parent == null ? value : parent.FromWorld(value);
    }

    public float Rotation
    {
        get => parent == null ? localRotation : parent.Rotation + localRotation * parent.RotationSign;
        set => LocalRotation = parent == null ? value : (value - parent.Rotation) * parent.RotationSign;
    }

    /// <summary>Negative if the object is mirrored, so that its children rotate the other way.</summary>
    int RotationSign
    {
        get
        {
            var scale = WorldScale;
            return MathF.Sign(scale.X * scale.Y);
        }
    }

    /// <summary>Product of all scales up to the root.</summary>
    public Vector2 WorldScale
    {
        get => parent == null ? localScale : parent.WorldScale * localScale;
        set
        {
            var parentScale = parent?.WorldScale ?? Vector2.One;
            LocalScale = new(parentScale.X == 0 ? value.X : value.X / parentScale.X,
                parentScale.Y == 0 ? value.Y : value.Y / parentScale.Y);
        }
    }

    /// <summary>Transforms from this object's space to world space.</summary>
    public Matrix3x2 WorldMatrix
    {
        get
        {
            if (!isMatrixOutdated) return worldMatrix;
            var localMatrix = Matrix3x2.CreateScale(localScale * squeeze)
                * Matrix3x2.CreateRotation(localRotation * (MathF.PI / 180))
                * Matrix3x2.CreateTranslation(LocalPosition);
            worldMatrix = parent == null ? localMatrix : localMatrix * parent.WorldMatrix;
            isMatrixOutdated = false;
            return worldMatrix;
        }
    }

    /// <summary>The rigid body through which physics moves this object, if any.</summary>
    internal RigidBody? Rigid { get; set; }

    /// <summary><see cref="WorldMatrix"/> as drawn: objects moved by physics are interpolated between two fixed steps.</summary>
    public Matrix3x2 RenderMatrix
    {
        get
        {
            for (var item = this; item != null; item = item.parent)
            {
                if (item.Rigid is { IsBetweenSteps: true } body)
                    return WorldMatrix * body.ToRendered;
            }
            return WorldMatrix;
        }
    }

    /// <summary>
    /// Position as drawn, for cameras and anything that follows a body without being part of it. Game rules use <see cref="Position"/>.
    /// </summary>
    public Vector2 RenderPosition => RenderMatrix.Translation;

    /// <summary>Incremented when the world matrix changes after it was read, so that values derived from it can be cached.</summary>
    public int MoveCount { get; private set; }

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, WorldMatrix);

    public Vector2 FromWorld(Vector2 world) =>
        Matrix3x2.Invert(WorldMatrix, out var inverse) ? Vector2.Transform(world, inverse) : Vector2.Zero;

    /// <summary>Turns this into a UI object with an anchored rectangle.</summary>
    public UiRect MakeRect() => RectOrNull ??= new UiRect(this);

    internal void MarkMoved()
    {
        if (isMatrixOutdated) return;
        isMatrixOutdated = true;
        MoveCount++;
        foreach (var child in children) child.MarkMoved();
    }
}
