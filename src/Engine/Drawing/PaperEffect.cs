using System.Text;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// What the graphics card does with a picture, in a pass for each <see cref="PaperKind"/>. MonoGame wants its programs in a container
/// of its own, which its compiler writes only on Windows, so it is put together here.
/// </summary>
internal sealed class PaperEffect(GraphicsDevice device) : Effect(device, BuildContainer())
{
    private const string Source = """
        #ifdef GL_ES
        precision highp float;
        #endif

        varying vec4 colour;
        varying vec4 glow;
        varying vec2 texel;

        #ifdef VERTEX

        uniform vec4 vs_uniforms_vec4[4];
        uniform vec4 posFixup;
        attribute vec4 vs_v0;
        attribute vec4 vs_v1;
        attribute vec4 vs_v2;
        #ifdef LIT
        attribute vec4 vs_v3;
        #endif

        void main()
        {
            colour = vs_v1;
            texel = vs_v2.xy;
        #ifdef LIT
            glow = vs_v3;
        #endif
            gl_Position = vec4(dot(vs_v0, vs_uniforms_vec4[0]), dot(vs_v0, vs_uniforms_vec4[1]),
                dot(vs_v0, vs_uniforms_vec4[2]), dot(vs_v0, vs_uniforms_vec4[3]));
            gl_Position.y = gl_Position.y * posFixup.y;
            gl_Position.xy += posFixup.zw * gl_Position.ww;
        }

        #else

        uniform sampler2D ps_s0;

        float chance(vec2 cell)
        {
            return fract(sin(dot(cell, vec2(12.9898, 78.233))) * 43758.5453);
        }

        float noise(vec2 place)
        {
            vec2 cell = floor(place), part = smoothstep(0.0, 1.0, fract(place));
            return mix(mix(chance(cell), chance(cell + vec2(1.0, 0.0)), part.x),
                mix(chance(cell + vec2(0.0, 1.0)), chance(cell + vec2(1.0, 1.0)), part.x), part.y);
        }

        void main()
        {
        #ifdef BARE
            vec4 picture = colour;
        #else
            vec4 picture = texture2D(ps_s0, texel) * colour;
        #endif
        #ifdef LIT
            picture.rgb += glow.rgb * picture.a;
        #endif
        #ifdef EATEN
            float left = 0.65 * noise(texel * 160.0) + 0.35 * noise(texel * 420.0) - glow.a * 1.1;
            picture.rgb = mix(vec3(1.0, 0.55, 0.2) * picture.a, picture.rgb, smoothstep(0.02, 0.1, left));
            picture *= smoothstep(-0.01, 0.01, left);
        #endif
            gl_FragColor = picture;
        }

        #endif
        """;

    private static readonly (VertexElementUsage Usage, byte Index)[] Attributes =
        [(VertexElementUsage.Position, 0), (VertexElementUsage.Color, 0), (VertexElementUsage.TextureCoordinate, 0), (VertexElementUsage.Color, 1)];

    /// <summary>Where places in the present space lie in the window, from -1 to 1.</summary>
    public Matrix View { set => Parameters["View"].SetValue(value); }

    public void Apply(PaperKind kind) => CurrentTechnique.Passes[(int)kind].Apply();

    // ---- the container ----

    private static byte[] BuildContainer()
    {
        const byte version = 11, openGl = 0;
        using var memory = new MemoryStream();
        using var w = new BinaryWriter(memory);

        w.Write("MGFX"u8);
        w.Write(version);
        w.Write(openGl);
        w.Write(0x5041_5045); // any number that no other effect has

        w.Write(1); // a buffer of constants that holds the first parameter
        w.Write("vs_uniforms_vec4");
        w.Write((short)64);
        w.Write(1);
        w.Write(0);
        w.Write((short)0);

        w.Write(6);
        WriteVertexProgram(w, "", attributes: 3);
        WriteVertexProgram(w, "#define LIT\n", attributes: 4);
        WritePixelProgram(w, "");
        WritePixelProgram(w, "#define LIT\n");
        WritePixelProgram(w, "#define LIT\n#define EATEN\n");
        WritePixelProgram(w, "#define BARE\n");

        w.Write(2);
        WriteParameter(w, EffectParameterClass.Matrix, EffectParameterType.Single, "View", size: 4);
        w.Write(new byte[64]);
        WriteParameter(w, EffectParameterClass.Object, EffectParameterType.Texture2D, "Page", size: 0);

        w.Write(1); // one technique
        w.Write("Paper");
        w.Write(0);
        w.Write(4);
        WritePass(w, vertexProgram: 0, pixelProgram: 2);
        WritePass(w, vertexProgram: 1, pixelProgram: 3);
        WritePass(w, vertexProgram: 1, pixelProgram: 4);
        WritePass(w, vertexProgram: 0, pixelProgram: 5);
        w.Write("MGFX"u8);
        return memory.ToArray();
    }

    private static void WriteVertexProgram(BinaryWriter w, string defines, int attributes)
    {
        WriteProgram(w, isVertex: true, "#define VERTEX\n" + defines);
        w.Write((byte)0); // no texture
        w.Write((byte)1); // the buffer of constants
        w.Write((byte)0);
        w.Write((byte)attributes);
        for (var i = 0; i < attributes; i++)
        {
            w.Write($"vs_v{i}");
            w.Write((byte)Attributes[i].Usage);
            w.Write(Attributes[i].Index);
            w.Write((short)0);
        }
    }

    private static void WritePixelProgram(BinaryWriter w, string defines)
    {
        WriteProgram(w, isVertex: false, defines);
        w.Write((byte)1); // one texture, the second parameter
        w.Write((byte)0);
        w.Write((byte)0);
        w.Write((byte)0);
        w.Write(false);
        w.Write("ps_s0");
        w.Write((byte)1);
        w.Write((byte)0); // no constants, no attributes
        w.Write((byte)0);
    }

    private static void WriteProgram(BinaryWriter w, bool isVertex, string defines)
    {
        var code = Encoding.ASCII.GetBytes(defines + Source);
        w.Write(isVertex);
        w.Write("");
        w.Write("main");
        w.Write(code.Length);
        w.Write(code);
    }

    private static void WriteParameter(BinaryWriter w, EffectParameterClass kind, EffectParameterType type, string name, byte size)
    {
        w.Write((byte)kind);
        w.Write((byte)type);
        w.Write(name);
        w.Write("");
        w.Write(0);
        w.Write(size);
        w.Write(size);
        w.Write(0);
        w.Write(0);
    }

    private static void WritePass(BinaryWriter w, int vertexProgram, int pixelProgram)
    {
        w.Write("");
        w.Write(0);
        w.Write(vertexProgram);
        w.Write(pixelProgram);
        w.Write(false);
        w.Write(false);
        w.Write(false);
    }
}
