using System.Text;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// What the graphics card does: a picture times its colour, with light laid over its outline; and the same eaten away by holes with
/// glowing edges, which costs more. MonoGame wants it in its own container, which its compiler writes only on Windows, so it is put
/// together here.
/// </summary>
internal sealed class PaperEffect(GraphicsDevice device) : Effect(device, Code)
{
    private const string Vertex = """
        #ifdef GL_ES
        precision highp float;
        #endif
        uniform vec4 vs_uniforms_vec4[4];
        uniform vec4 posFixup;
        attribute vec4 vs_v0;
        attribute vec4 vs_v1;
        attribute vec4 vs_v2;
        attribute vec4 vs_v3;
        varying vec4 colour;
        varying vec4 glow;
        varying vec2 texel;

        void main()
        {
            colour = vs_v1;
            texel = vs_v2.xy;
            glow = vs_v3;
            gl_Position = vec4(dot(vs_v0, vs_uniforms_vec4[0]), dot(vs_v0, vs_uniforms_vec4[1]), dot(vs_v0, vs_uniforms_vec4[2]), dot(vs_v0, vs_uniforms_vec4[3]));
            gl_Position.y = gl_Position.y * posFixup.y;
            gl_Position.xy += posFixup.zw * gl_Position.ww;
        }
        """;

    private const string PixelHead = """
        #ifdef GL_ES
        precision mediump float;
        #endif
        uniform sampler2D ps_s0;
        varying vec4 colour;
        varying vec4 glow;
        varying vec2 texel;

        """;

    private const string Whole = PixelHead + """
        void main()
        {
            vec4 picture = texture2D(ps_s0, texel) * colour;
            gl_FragColor = vec4(picture.rgb + glow.rgb * picture.a, picture.a);
        }
        """;

    private const string Eaten = PixelHead + """
        float noise(vec2 place)
        {
            vec2 cell = floor(place), part = fract(place);
            part = part * part * (3.0 - 2.0 * part);
            vec4 corners = fract(sin(vec4(
                dot(cell, vec2(12.9898, 78.233)), dot(cell + vec2(1.0, 0.0), vec2(12.9898, 78.233)),
                dot(cell + vec2(0.0, 1.0), vec2(12.9898, 78.233)), dot(cell + vec2(1.0, 1.0), vec2(12.9898, 78.233)))) * 43758.5453);
            return mix(mix(corners.x, corners.y, part.x), mix(corners.z, corners.w, part.x), part.y);
        }

        void main()
        {
            vec4 picture = texture2D(ps_s0, texel) * colour;
            picture.rgb += glow.rgb * picture.a;
            float left = 0.65 * noise(texel * 160.0) + 0.35 * noise(texel * 420.0) - glow.a * 1.1;
            picture.rgb = mix(vec3(1.0, 0.55, 0.2) * picture.a, picture.rgb, smoothstep(0.02, 0.1, left));
            gl_FragColor = picture * smoothstep(-0.01, 0.01, left);
        }
        """;

    private static readonly byte[] Code = Build();

    /// <summary>Readies the card for whole pictures or for eaten ones.</summary>
    public void Apply(bool eaten) => CurrentTechnique.Passes[eaten ? 1 : 0].Apply();

    /// <summary>Where places in the present space lie in the window, from -1 to 1.</summary>
    public Matrix View { set => Parameters["View"].SetValue(value); }

    private static byte[] Build()
    {
        const byte container = 11, openGl = 0;
        const string constants = "vs_uniforms_vec4";
        using var memory = new MemoryStream();
        using var w = new BinaryWriter(memory);

        w.Write("MGFX"u8);
        w.Write(container);
        w.Write(openGl);
        w.Write(0x5041_5045); // any number that is this effect's own

        w.Write(1); // a buffer of constants: one matrix from its start
        w.Write(constants);
        w.Write((short)64);
        w.Write(1);
        w.Write(0);
        w.Write((short)0);

        w.Write(3); // programs
        WritePixelProgram(Whole);
        WritePixelProgram(Eaten);
        WriteProgram(isVertex: true, Vertex);
        w.Write((byte)0);
        w.Write((byte)1);
        w.Write((byte)0);
        w.Write((byte)4);
        WriteAttribute("vs_v0", VertexElementUsage.Position, 0);
        WriteAttribute("vs_v1", VertexElementUsage.Color, 0);
        WriteAttribute("vs_v2", VertexElementUsage.TextureCoordinate, 0);
        WriteAttribute("vs_v3", VertexElementUsage.Color, 1);

        w.Write(2); // parameters
        WriteParameter(EffectParameterClass.Matrix, EffectParameterType.Single, "View", 4);
        w.Write(new byte[64]);
        WriteParameter(EffectParameterClass.Object, EffectParameterType.Texture2D, "Page", 0);

        w.Write(1); // one technique of two passes
        w.Write("Paper");
        w.Write(0);
        w.Write(2);
        WritePass(pixelProgram: 0);
        WritePass(pixelProgram: 1);
        w.Write("MGFX"u8);
        return memory.ToArray();

        void WriteProgram(bool isVertex, string text)
        {
            w.Write(isVertex);
            w.Write("");
            w.Write("main");
            byte[] code = Encoding.ASCII.GetBytes(text);
            w.Write(code.Length);
            w.Write(code);
        }

        void WritePixelProgram(string text)
        {
            WriteProgram(isVertex: false, text);
            w.Write((byte)1); // one texture
            w.Write((byte)0);
            w.Write((byte)0);
            w.Write((byte)0);
            w.Write(false);
            w.Write("ps_s0");
            w.Write((byte)1);
            w.Write((byte)0);
            w.Write((byte)0);
        }

        void WritePass(int pixelProgram)
        {
            w.Write("");
            w.Write(0);
            w.Write(2); // the vertex program
            w.Write(pixelProgram);
            w.Write(false);
            w.Write(false);
            w.Write(false);
        }

        void WriteAttribute(string name, VertexElementUsage usage, byte index)
        {
            w.Write(name);
            w.Write((byte)usage);
            w.Write(index);
            w.Write((short)0);
        }

        void WriteParameter(EffectParameterClass kind, EffectParameterType type, string name, byte size)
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
    }
}
